// Tests the PIN screen with the real navigation, store and storage.
import { act, cleanup, fireEvent, screen, waitFor } from "@testing-library/react";
import { SIGN_OUT } from "@/framework/actionTypes";
import { setSimpleRoot } from "@/framework/navigation/navigationService";
import { forgetKey } from "@/framework/store/encryption";
import { store } from "@/framework/store/storeIndex";
import { calls, emit, simulate } from "@/platform/simulator";
import * as secureStore from "@/platform/storage/secureStore";
import { setLocalAuthMode } from "@/src/shared/identity/actions/authActions";
import { LocalAuthenticationUtil, type SupportMode } from "@/src/shared/identity/LocalAuthenticationUtil";
import type { BiometricFailure } from "@/src/shared/identity/passcode/biometricFailures";
import { isPasscodeRight } from "@/src/shared/identity/passcode/passcodeHash";
import { getLocalAuth } from "@/src/shared/identity/selectors";
import { localAuthScreenBinding } from "./localAuthScreen";
import { enter, enterWrong, launch, press, RIGHT, sent, sentTypes, setPasscode, show, WRONG } from "./testPinScreen";

beforeEach(() => launch());
afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

const failedCount = () => getLocalAuth(store.getState()).failedCount;
const soon = () => act(() => new Promise((resolve) => setTimeout(resolve, 100)));
const untilSent = (type: string) => waitFor(() => expect(sentTypes()).toContain(type));
const INCORRECT = "Incorrect passcode";
const TOO_MANY = /entered incorrectly too many times/;

describe("a new PIN", () => {
  beforeEach(() => show(localAuthScreenBinding));

  test("is entered twice, stored as a hash and opens the app", async () => {
    enter("123456");
    screen.getByText("Passcode must not be a sequence of digits");
    enter(RIGHT);
    screen.getByText("Confirm PIN");
    enter(WRONG);
    screen.getByText("Create PIN");
    screen.getByText(/did not match/);
    enter(RIGHT);
    sent.length = 0;
    enter(RIGHT);
    await untilSent("LOCAL_AUTH_PASSCODE_SUCCESS");
    expect(sentTypes()).toEqual([
      "GOOGLE_ANALYTICS_EVENTS",
      "FIREBASE_ANALYTICS_EVENT",
      "NEW_LOGIN_SESSION_START",
      "LOCAL_AUTH_PASSCODE_SUCCESS",
      "GOOGLE_ANALYTICS_EVENTS",
    ]);
    expect(failedCount()).toBe(0);

    await launch();
    expect(await isPasscodeRight(RIGHT, getLocalAuth(store.getState()))).toBe(true);
    expect(JSON.stringify(sent)).not.toContain(RIGHT);
  });

  test("can be created again after the phone's secure store has failed", async () => {
    forgetKey();
    jest.spyOn(secureStore, "get").mockRejectedValueOnce(new Error("full"));
    for (const entry of [RIGHT, RIGHT]) enter(entry);
    await waitFor(() => screen.getByText("We couldn't sign you in. Please try again."));
    expect(sentTypes()).not.toContain("NEW_LOGIN_SESSION_START");
    for (const entry of [RIGHT, RIGHT]) enter(entry);
    await untilSent("LOCAL_AUTH_PASSCODE_SUCCESS");
  });
});

describe("the PIN", () => {
  beforeEach(async () => {
    await setPasscode();
    await show(localAuthScreenBinding);
  });

  test("opens the app once, after the customer has seen that it was right", async () => {
    const seen: boolean[] = [];
    const end = store.subscribe(() => seen.push(Boolean(document.querySelector('[role="progressbar"]'))));
    enter(RIGHT);
    await untilSent("LOCAL_AUTH_PASSCODE_SUCCESS");
    await soon();
    end();
    expect(sentTypes()).toEqual([
      "GOOGLE_ANALYTICS_EVENTS",
      "FIREBASE_ANALYTICS_EVENT",
      "LOCAL_AUTH_LOG",
      "RECORD_PREVIOUS_SCREEN",
      "LOCAL_AUTH_PASSCODE_SUCCESS",
      "GOOGLE_ANALYTICS_EVENTS",
    ]);
    expect(seen).toEqual([false, false, false, false, true, true]);
  });

  test("opens nothing if the screen was replaced meanwhile, but a wrong PIN still counts", async () => {
    enter(RIGHT);
    await act(() => setSimpleRoot("vimo-login/passcode"));
    await soon();
    expect(sentTypes()).not.toContain("LOCAL_AUTH_PASSCODE_SUCCESS");
    enter(WRONG);
    await act(() => setSimpleRoot("vimo-login/passcode"));
    await soon();
    expect(failedCount()).toBe(1);
  });

  test("is checked once, however often the keys are pressed", async () => {
    enter(WRONG);
    enter("40");
    press("backspace");
    await waitFor(() => screen.getByText(INCORRECT));
    await soon();
    expect(failedCount()).toBe(1);
    press("1");
    expect(screen.queryByText(INCORRECT)).toBeNull();
    screen.getByLabelText("1 of 6 digits entered");
  });

  test("is only shown as wrong once the failed try is saved, so that closing the app gains no further try", async () => {
    const { set } = secureStore;
    let writes = 0;
    jest.spyOn(secureStore, "set").mockImplementation(async (key, value) => {
      await new Promise((resolve) => setTimeout(resolve, 200));
      await set(key, value);
      writes += 1;
    });
    await enterWrong(INCORRECT);
    expect(writes).toBeGreaterThan(0);
  });

  test("isn't requested any more once the customer has pressed that they have forgotten it", async () => {
    enter(RIGHT);
    fireEvent.click(screen.getByText("I have forgotten my PIN"));
    press("OK");
    await soon();
    expect(sentTypes()).toEqual(["SIGN_OUT_START"]);
    expect(screen.queryByLabelText("1")).toBeNull();
  });
});

describe("face and finger", () => {
  const prompts = () => calls("biometrics").filter(({ name }) => name === "authenticate").length;

  async function open(os: "ios" | "android", mode: SupportMode | "") {
    simulate({ device: { os } });
    await setPasscode();
    store.dispatch(setLocalAuthMode(mode));
    await show(localAuthScreenBinding);
    await soon();
  }

  // The phone knows a face or a finger in all cases.
  test.each<[os: "ios" | "android", mode: SupportMode | "", count: number, button: string | null]>([
    ["ios", "FACE_ID", 1, "Face ID Login"],
    ["android", "TOUCH_ID", 1, "Fingerprint Help"],
    ["ios", "", 0, null],
    ["android", "", 0, null],
    ["ios", "PASSCODE", 0, null],
  ])("on %s, with the choice '%s', the system asks for them %i times", async (os, mode, count, button) => {
    simulate({ biometrics: { next: "cancel" } });
    await open(os, mode);
    expect(prompts()).toBe(count);
    expect(screen.queryByText(/^F.* (Login|Help)$/)?.textContent ?? null).toBe(button);
  });

  test("aren't requested until the app is in front", async () => {
    simulate({ biometrics: { next: "cancel" } });
    emit({ type: "appState", state: "background" });
    await open("ios", "FACE_ID");
    expect(prompts()).toBe(0);
    await act(async () => emit({ type: "appState", state: "active" }));
    expect(prompts()).toBe(1);
  });

  test("open the app", async () => {
    await open("ios", "FACE_ID");
    fireEvent.click(screen.getByText("Recognised"));
    await untilSent("LOCAL_AUTH_PASSCODE_SUCCESS");
  });

  const TOO_MANY_ATTEMPTS = "Too many attempts. Try again later.";
  test.each<[error: BiometricFailure | undefined, alert: string | null, isOffered: boolean]>([
    [{ name: "LAErrorUserCancel" }, null, true],
    [{ name: "LAErrorTouchIDNotEnrolled" }, null, true],
    [{ name: "LAErrorAuthenticationFailed" }, TOO_MANY_ATTEMPTS, false],
    [{ name: "RCTTouchIDNotSupported" }, "Enable Face ID Login", true],
    [{ name: "Touch ID Error", details: "cancelled" }, null, true],
    [{ name: "Touch ID Error", details: "failed" }, null, true],
    [{ name: "Touch ID Error", details: TOO_MANY_ATTEMPTS }, TOO_MANY_ATTEMPTS, false],
    [{ name: "Touch ID Error", details: "Fingerprint operation canceled." }, TOO_MANY_ATTEMPTS, false],
    [{ name: "constructor" }, null, false],
    [undefined, null, false],
  ])("after the error %j the PIN still works", async (error, alert, isOffered) => {
    const authenicate = jest.spyOn(LocalAuthenticationUtil, "authenicate").mockResolvedValue(false);
    authenicate.mockRejectedValueOnce(error);
    await open("ios", "FACE_ID");
    const isRetry = error?.details === "failed";
    expect(authenicate.mock.calls).toEqual(isRetry ? [["Face ID Login"], ["Try Again"]] : [["Face ID Login"]]);
    expect(screen.queryByRole("alertdialog")?.textContent ?? null).toEqual(alert && expect.stringContaining(alert));
    if (alert) press("OK");
    expect(Boolean(screen.queryByText("Face ID Login"))).toBe(isOffered);
    expect(failedCount()).toBe(0);
    enter(RIGHT);
    await untilSent("LOCAL_AUTH_PASSCODE_SUCCESS");
  });
});

test("a customer who isn't signed in can't create a PIN", async () => {
  store.dispatch({ type: SIGN_OUT });
  await show(localAuthScreenBinding);
  expect(screen.queryByText("Create PIN")).toBeNull();
});

test("closing the app gives no further tries", async () => {
  await launch(3);
  await setPasscode();
  for (const count of [1, 2]) {
    await show(localAuthScreenBinding);
    await enterWrong(INCORRECT);
    expect(failedCount()).toBe(count);
    await launch(3);
  }
  await show(localAuthScreenBinding);
  await enterWrong("OK");
  screen.getByText(TOO_MANY);
  press("OK");
  expect(sentTypes()).toContain("SIGN_OUT_START");

  // The app is opened again before the sign-out has ended.
  await launch(3);
  await show(localAuthScreenBinding);
  screen.getByText(TOO_MANY);
  expect(screen.queryByLabelText("1")).toBeNull();
});

test.each([undefined, 0, -1])("a configured limit of %s allows five tries", async (maxRetry) => {
  await launch(maxRetry);
  await setPasscode();
  await show(localAuthScreenBinding);
  for (let entries = 1; entries < 5; entries += 1) {
    await enterWrong(INCORRECT);
    press("backspace");
  }
  expect(failedCount()).toBe(4);
  expect(sentTypes()).not.toContain("SIGN_OUT_START");
  await enterWrong("OK");
  expect(sentTypes()).toContain("SIGN_OUT_START");
});
