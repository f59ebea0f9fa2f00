import * as types from "@/framework/actionTypes";
import { bootstrap } from "@/framework/navigation/navigationService";
import { screenRegistry } from "@/framework/registries";
import { persistor, store } from "@/framework/store/storeIndex";
import { enableSecurityScreen } from "@/framework/system/securityScreen";
import { appStateForeground } from "@/framework/system/systemActions";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getVimoHeaders } from "@/net/requestHeaders";
import { choose } from "@/platform/dialogs/dialogs";
import { calls, emit, simulate } from "@/platform/simulator";
import { localAuthPasscodeSuccess } from "@/src/shared/identity/actions/authActions";
import { actions, handled, launch, prepare, sent, start, untilSent } from "./testApp";

beforeEach(() => {
  jest.spyOn(console, "warn").mockImplementation(() => undefined);
  prepare();
});
afterEach(() => jest.restoreAllMocks());

const soon = (ms = 50) => new Promise((resolve) => setTimeout(resolve, ms));

test("an app that the system launches in the background waits until it's in front", async () => {
  emit({ type: "appState", state: "background" });
  await bootstrap();
  await soon();
  expect(sent(types.LOAD_DEVICE_INFO)).toEqual([]);
  emit({ type: "appState", state: "active" });
  await untilSent(types.LOAD_DEVICE_INFO);
});

test("only the first launch of a new installation deletes what the last one stored", async () => {
  await launch();
  expect(sent(types.CLEAR_PERSISTED_DATA_FOR_REINSTALL)).toHaveLength(1);
  prepare();
  await launch();
  expect(sent(types.CLEAR_PERSISTED_DATA_FOR_REINSTALL)).toEqual([]);
});

test.each([
  ["ios", 1],
  ["android", 2],
] as const)("on %s the system's snapshots show nothing from the first screen on", async (os, protections) => {
  simulate({ device: { os } });
  await launch();
  if (os === "ios") expect(enableSecurityScreen).toBe(true);
  // Android opens a new window, which has to be protected, too.
  await launch();
  expect(calls("snapshots")).toHaveLength(protections);
});

/** Reads the device information again. That cancels the first reading, which still had to show the first screen. */
function comeBackInBetween(): void {
  const stop = store.subscribe(() => {
    if (sent(types.LOAD_DEVICE_INFO).length === 0) return;
    stop();
    store.dispatch({ type: types.LOAD_DEVICE_INFO });
  });
}

test.each([
  ["the device information can't be read", () => simulate({ fail: { device: "no answer" } })],
  ["the check for a new installation fails", () => simulate({ fail: { files: "disk full" } })],
  ["the customer returns to it during the launch", comeBackInBetween],
])("the app opens even if %s", async (_trouble, play) => {
  play();
  await launch();
});

test("request headers name the phone", async () => {
  await launch();
  expect(getVimoHeaders()).toMatchObject({
    DeviceID: expect.stringMatching(/./),
    "User-Agent": expect.stringMatching(/./),
    "X-JOV-APP-INFO": expect.stringMatching(/\/IOS\//),
  });
});

test("on Android a new launch in the same process has nothing left of the customer", async () => {
  simulate({ device: { os: "android" } });
  await launch();
  await start();
  store.dispatch(localAuthPasscodeSuccess());
  const question = choose({ items: [{ id: "camera", label: "Take Photo" }], cancel: "Cancel" });
  store.dispatch({ type: types.ANDROID_BACK_TO_EXIT });
  await launch();
  expect(await question).toBeNull();
  expect(getIsUnlocked(store.getState())).toBe(false);
  expect(screenRegistry.getScreenByModuleScreen("sample", "home")).toBeNull();
  store.dispatch({ type: "WORK" });
  expect(handled).toEqual([]);
  // After the back key, the app starts again when the customer returns. This launch was already a new start, so no
  // other may follow.
  const starts = sent(types.APP_START).length;
  store.dispatch(appStateForeground(Date.now()));
  await soon(400);
  expect(sent(types.APP_START)).toHaveLength(starts);
});

test("on Android the app starts again after the customer has left it with the back key", async () => {
  simulate({ device: { os: "android" } });
  await launch();
  await start();
  store.dispatch(localAuthPasscodeSuccess());
  store.dispatch({ type: types.ANDROID_BACK_TO_EXIT });
  // The customer has left a question open. It closes without an answer.
  const question = choose({ items: [{ id: "camera", label: "Take Photo" }], cancel: "Cancel" });
  store.dispatch(appStateForeground(Date.now()));
  // The app is locked at once, so that a link can't open anything in the old screens.
  expect(getIsUnlocked(store.getState())).toBe(false);
  expect(await question).toBeNull();
  await untilSent(types.APP_START_COMPLETED, 2);
});

test("after an update, the web pages' storage is cleared once", async () => {
  await launch();
  await start();
  await persistor()?.flush();
  prepare();
  simulate({ app: { build: "1000" } });
  await launch();
  await start();
  await start();
  expect(actions.filter(({ type }) => type === types.BUILD_NUMBER_CHANGED)).toHaveLength(1);
});
