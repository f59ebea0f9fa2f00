import { cleanup, fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { APP_START } from "@/framework/actionTypes";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { fetchAppConfigFailure } from "@/framework/system/appActions";
import { updateSystemIsConnected } from "@/framework/system/systemActions";
import { simulate } from "@/platform/simulator";
import { countSent, play, prepare, send, show } from "../testPhone";
import { withNetworkError } from "./withNetworkError";

function Page() {
  const [entry, setEntry] = useState("empty form");
  return <Text onPress={() => setEntry("half a claim")}>{entry}</Text>;
}
const page = withNetworkError(bindScreenInfo("sample", "home")(Page));

beforeEach(prepare);
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const texts = () => ["empty form", "half a claim", "OK"].filter((text) => screen.queryByText(text));

test("a screen gives way while there is no network, and begins anew afterwards", async () => {
  await show(page);
  fireEvent.click(screen.getByText("empty form"));
  expect(texts()).toEqual(["half a claim"]);
  await send(updateSystemIsConnected(false));
  expect(texts()).toEqual(["OK"]);
  await send(updateSystemIsConnected(true));
  expect(texts()).toEqual(["empty form"]);
});

test("a screen that opens without network says so", async () => {
  simulate({ network: { isConnected: false } });
  await show(page);
  await play(() => undefined);
  expect(texts()).toEqual(["OK"]);
});

test.each([
  ["still away", false, true, ["OK"], 0],
  ["back", true, false, ["empty form"], 0],
  ["back, and the app never got its configuration", true, true, ["empty form"], 1],
])("OK with the network %s", async (_what, isConnected, isWithoutConfig, expected, starts) => {
  await show(page);
  if (isWithoutConfig) await send(fetchAppConfigFailure({ error: { message: "Network request failed" } }));
  await send(updateSystemIsConnected(false));
  simulate({ network: { isConnected } });
  await play(() => fireEvent.click(screen.getByText("OK")));
  expect(texts()).toEqual(expected);
  expect(countSent(APP_START)).toBe(starts);
});
