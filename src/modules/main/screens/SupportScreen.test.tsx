import { cleanup, screen } from "@testing-library/react";
import { fetchSupportInfoSuccess } from "@/framework/system/stateActions";
import { prepare, send, show } from "../testPhone";
import { supportScreen } from "./lazyScreens";

beforeEach(prepare);
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("a contact that can't be read doesn't hide the others", async () => {
  const rich = [{ type: "paragraph", text: "no plain text" }];
  const items = [
    { phone: rich, "phone-label": rich, "address-label": rich },
    { phone: "+85225190000", "phone-label": "Hong Kong: 2519 0000" },
  ];
  await show(supportScreen);
  await send(fetchSupportInfoSuccess({ en: { slices: [{ primary: { title: rich }, items }] } }));
  expect(await screen.findByText("Hong Kong: 2519 0000")).toBeTruthy();
});
