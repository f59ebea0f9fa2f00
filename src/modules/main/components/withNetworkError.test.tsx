import { cleanup, fireEvent, screen } from "@testing-library/react";
import { useState } from "react";
import { Text } from "react-native";
import { APP_START } from "@/framework/actionTypes";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { screenRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { fetchAppConfigFailure } from "@/framework/system/appActions";
import { updateSystemIsConnected } from "@/framework/system/systemActions";
import { getConnectionType } from "@/framework/system/systemSelectors";
import { simulate } from "@/platform/simulator";
import { moduleList } from "../../moduleList";
import { countSent, isVisible, play, prepare, send, show } from "../testPhone";
import { withNetworkError } from "./withNetworkError";

let showWithoutNetwork: () => void;

function Page(props: { showWithoutNetwork(): void }) {
  const [entry, setEntry] = useState("empty form");
  ({ showWithoutNetwork } = props);
  return <Text onPress={() => setEntry("half a claim")}>{entry}</Text>;
}
const page = withNetworkError(bindScreenInfo("sample", "home")(Page));

beforeEach(prepare);
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const texts = () => ["empty form", "half a claim", "OK"].filter((text) => isVisible(screen.queryByText(text)));

test("each screen that appears reads how the phone is connected", async () => {
  // The app's start has reset the phone's first report.
  expect(getConnectionType(store.getState())).toBe("none");
  await show(page);
  expect(getConnectionType(store.getState())).toBe("wifi");
});

test("without network an open screen is covered, and keeps what was typed there", async () => {
  await show(page);
  fireEvent.click(screen.getByText("empty form"));
  await send(updateSystemIsConnected(false));
  expect(texts()).toEqual(["OK"]);
  await send(updateSystemIsConnected(true));
  expect(texts()).toEqual(["half a claim"]);

  // The screen asks to be uncovered, although there is no network.
  await send(updateSystemIsConnected(false));
  await play(() => showWithoutNetwork());
  expect(texts()).toEqual(["half a claim"]);
  for (const isConnected of [true, false]) await send(updateSystemIsConnected(isConnected));
  expect(texts()).toEqual(["OK"]);
});

test("a screen that opens without network is mounted when the network is back", async () => {
  simulate({ network: { isConnected: false } });
  await send(updateSystemIsConnected(false));
  await show(page);
  expect(screen.queryByText("empty form")).toBeNull();
  expect(texts()).toEqual(["OK"]);
  await send(updateSystemIsConnected(true));
  expect(texts()).toEqual(["empty form"]);
});

test("the chat, which has no tab bar, can be closed even if there never was a network", async () => {
  simulate({ network: { isConnected: false } });
  await send(updateSystemIsConnected(false));
  moduleList.get("live-chat-button")?.load().init?.({});
  const chat = screenRegistry.getScreenByModuleScreen("live-chat-button", "webView");
  if (chat) await show(withNetworkError(chat.component));
  expect(texts()).toEqual(["OK"]);
  expect(isVisible(screen.getByTestId("closeBtn"))).toBe(true);
});

test.each([
  ["still missing", false, true, ["OK"], 0],
  ["back", true, false, ["empty form"], 0],
  ["back, but without a configuration", true, true, ["empty form"], 1],
])("a press on OK, with the network %s", async (_what, isConnected, isWithoutConfig, expected, starts) => {
  await show(page);
  if (isWithoutConfig) await send(fetchAppConfigFailure({ error: { message: "Network request failed" } }));
  await send(updateSystemIsConnected(false));
  simulate({ network: { isConnected } });
  await play(() => fireEvent.click(screen.getByText("OK")));
  expect(texts()).toEqual(expected);
  expect(countSent(APP_START)).toBe(starts);
});
