import { cleanup, screen, waitFor } from "@testing-library/react";
import { logQueue } from "@/framework/log/LogQueue";
import { connectSandbox, playFault } from "@/scripts/connectSandbox";
import { prepare, show } from "../testPhone";
import { beforeLoginScreen } from "./BeforeLoginScreen";

beforeEach(async () => {
  // React reports what the boundaries catch.
  jest.spyOn(console, "error").mockImplementation(() => undefined);
  prepare();
  await connectSandbox();
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test("content that can't be drawn leaves the way to the sign-in", async () => {
  const title = { text: "no text" };
  const broken = { id: "1", data: { title, thumbnail: [{ tagline: title }] } };
  await playFault({ route: "/content/api/v2/documents/search", body: { results: [broken] } });
  await show(beforeLoginScreen);
  const log = () => logQueue.getLogs().map(({ message }) => message);
  const failures = ["Campaigns", "Quick links"].map((name) => expect.stringContaining(`${name} failed`));
  await waitFor(() => expect(log()).toEqual(expect.arrayContaining(failures)));
  expect(screen.getByTestId("button-login")).toBeTruthy();
});
