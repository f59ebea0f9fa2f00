// The PIN screen that opens before something sensitive, over a screen of the running app.
import { act, cleanup, screen, waitFor } from "@testing-library/react";
import { navigate, showModal } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { store } from "@/framework/store/storeIndex";
import { getPasscodeAuthorizing } from "@/framework/system/systemSelectors";
import { canGoBack } from "@/platform/navigation/navigation";
import { calls, emit, simulate } from "@/platform/simulator";
import {
  enter,
  enterWrong,
  launch,
  press,
  RIGHT,
  register,
  sentTypes,
  setPasscode,
  show,
} from "@/src/modules/vimo-login/screens/testPinScreen";
import { setLocalAuthMode, updateAuthPasscode } from "./actions/authActions";
import { ProfileAuthScreen } from "./ProfileAuthScreen";
import { getLocalAuth } from "./selectors";

const profilePasscodeScreenBinding = bindScreenInfo("vimo-profile", "profilePasscode")(ProfileAuthScreen);

/**
 * Filled in when the screen below renders. The last test needs it to navigate from that screen.
 */
let componentId = "";
const below = bindScreenInfo(
  "vimo-profile",
  "profile",
)((props: { componentId: string }) => {
  componentId = props.componentId;
  return null;
});

// Stores a PIN first, because the screen closes itself without one. With no biometrics on the
// phone, entries come from the keypad alone unless a test simulates a sensor.
beforeEach(async () => {
  await launch(3);
  await setPasscode();
  register(profilePasscodeScreenBinding);
  simulate({ biometrics: { kind: "none" } });
  await show(below);
});
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const TARGET = "vivuzizersit://vimo-profile/delete?label=Delete%20account";
const open = (url = TARGET) => act(() => showModal(profilePasscodeScreenBinding, { url }));
const isOpen = () => screen.queryByText("Enter your PIN") !== null;
const isAuthorizing = () => getPasscodeAuthorizing(store.getState());
const openedLinks = () => calls("links").map(({ args }) => args[0]);
/**
 * Leaves room for the closing of the screen and the 500 ms that it waits after opening a link,
 * which could exceed the default timeout of one second.
 */
const inTime = (check: () => void) => waitFor(check, { timeout: 4000 });

test("the link opens after the PIN screen has closed, and the tabs ignore taps until it's open", async () => {
  await open();
  screen.getByText("Delete account");
  enter(RIGHT);
  await inTime(() => expect(openedLinks()).toEqual([TARGET]));
  // The link is already open here, but the flag stays set until the wait after `openUrl` has
  // ended.
  expect([isOpen(), isAuthorizing()]).toEqual([false, true]);
  await inTime(() => expect(isAuthorizing()).toBe(false));
  // That action unlocks the app. This screen only confirms the customer, so it must not send it.
  expect(sentTypes()).not.toContain("LOCAL_AUTH_PASSCODE_SUCCESS");
});

test("if the link can't be opened, a message shows, and the tabs work again", async () => {
  simulate({ links: { missingApps: ["vava"] } });
  await open("vava://pay");
  enter(RIGHT);
  await inTime(() => expect(sentTypes()).toContain("OPEN_SYSTEM_MESSAGE_OVERLAY"));
  await inTime(() => expect(isAuthorizing()).toBe(false));
  expect(isOpen()).toBe(false);
});

test("wrong entries count together with those on the lock screen, and the last one signs out", async () => {
  await open();
  await enterWrong(/did not match/);
  // A new digit removes the error message. The backspace then empties the entry again, so the next
  // wrong PIN starts from its first digit.
  press("1");
  expect(screen.queryByText(/did not match/)).toBeNull();
  press("backspace");
  await enterWrong(/did not match/);
  expect(getLocalAuth(store.getState()).failedCount).toBe(2);
  await enterWrong(/too many times/);
  press("OK");
  // The order matters: the flag is cleared before the sign-out starts.
  expect(sentTypes().slice(-2)).toEqual(["END_PASSCODE", "SIGN_OUT_START"]);
  const key: HTMLButtonElement = screen.getByLabelText("1");
  expect(key.disabled).toBe(true);
});

// Only a stored choice of "FACE_ID" prompts at once. The sensor is looked up in all three cases,
// so "" gives just ["biometricKind"].
test.each([
  ["FACE_ID", 1],
  ["", 0],
  ["PASSCODE", 0],
] as const)("with the choice '%s', the phone asks for the face %i times", async (mode, prompts) => {
  simulate({ biometrics: { kind: "FaceID", next: "cancel" } });
  store.dispatch(setLocalAuthMode(mode));
  await open();
  // Lets pending promises settle. The prompt comes in a second step, after the lookup has set the
  // mode.
  await act(async () => {});
  expect(calls("biometrics").map(({ name }) => name)).toEqual([
    "biometricKind",
    ...Array(prompts).fill("authenticate"),
  ]);
});

test("the customer can close the screen, unless the link forbids it", async () => {
  simulate({ device: { os: "android" } });
  await open();
  await act(async () => emit({ type: "back" }));
  // Closing without a PIN clears the flag on unmount, since no follow-up work has taken it over.
  expect([isOpen(), isAuthorizing()]).toEqual([false, false]);
  await open();
  press("Close");
  await inTime(() => expect([isOpen(), isAuthorizing()]).toEqual([false, false]));
  // The parameter removes the button and also makes the screen swallow the back key, so both ways
  // out are checked.
  await open(`${TARGET}&hideClose=1`);
  expect(screen.queryByLabelText("Close")).toBeNull();
  await act(async () => emit({ type: "back" }));
  expect([isOpen(), isAuthorizing()]).toEqual([true, true]);
});

test("without a PIN, the screen closes by itself", async () => {
  store.dispatch(updateAuthPasscode(""));
  // Proves that the screen did open. Otherwise the check of `canGoBack` below would also pass if
  // the navigation had failed.
  expect(await act(() => navigate(componentId, profilePasscodeScreenBinding))).toMatch(/^Component/);
  await inTime(() => expect(canGoBack()).toBe(false));
  // Without a PIN, the part that sets the flag isn't rendered, so it has to stay false.
  expect(isAuthorizing()).toBe(false);
});
