// Tests the screens that ask for permissions, with the app's real navigation.
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { PASSCODE_NOT_PASS, SIGN_OUT_START } from "@/framework/actionTypes";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { homePagePopUpRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { setIsRequestedOSNotification, setRequestNotificationPermissionTimestamp } from "@/framework/system/appActions";
import { setIsUserRespondedNotiPermission } from "@/framework/system/systemActions";
import { frontScreenId, isOpenScreen } from "@/platform/navigation/navigation";
import { emit, simulate } from "@/platform/simulator";
import { lockReducer } from "@/src/modules/main/reducers/lockReducer";
import { requestBioAuthPermissionScreen, requestNotiPermissionScreen } from "@/src/modules/main/screens/lazyScreens";
import { countSent, play, prepare, send, show } from "@/src/modules/main/testPhone";
import { setActiveOverlayName } from "@/src/modules/vimo-home-revamp/actions/homePageActions";
import { type PromptedPermission, useRequestPermissions } from "@/src/modules/vimo-home-revamp/useRequestPermissions";
import { registerPersistedReducer as registerLogin } from "@/src/modules/vimo-login/persistedReducer";
import type { HomeBannerState } from "@/src/shared/customer/types";
import {
  localAuthPasscodeSuccess,
  setLocalAuthMode,
  setRequestBiometricPermissionTimestamp,
} from "@/src/shared/identity/actions/authActions";
import { getLocalAuth } from "@/src/shared/identity/selectors";
import { REQUEST_PERMISSIONS_MODAL_NAME } from "@/src/shared/messages/journeyNames";
import { requestNotificationPermission } from "@/src/shared/notifications/actions/sfmcActions";

const both: PromptedPermission[] = ["pushNotification", "biometric"];

const home = bindScreenInfo(
  "sample",
  "home",
)(() => {
  useRequestPermissions(both, "sample/home");
  return null;
});
const open = () => show(home, requestNotiPermissionScreen, requestBioAuthPermissionScreen);
const takeTurn = async () => {
  await send(setActiveOverlayName(REQUEST_PERMISSIONS_MODAL_NAME));
  await play(() => undefined);
};

const titles = { notifications: "Don't miss a beat", biometrics: "Faster and more secure access" };
const asked = () => Object.entries(titles).flatMap(([what, title]) => (screen.queryByText(title) ? [what] : []));
const press = (label: string) => play(() => fireEvent.click(screen.getAllByText(label).at(-1) as Element));

const NOW = Date.parse("2026-03-02T10:00:00Z");
const daysAgo = (days: number) => new Date(NOW - days * 24 * 60 * 60 * 1000).toISOString();

beforeEach(() => {
  jest.useFakeTimers({ now: NOW, advanceTimers: true });
  prepare();
  registerLogin();
  reducerRegistry.register("vimo-home-revamp", "banner", (state: Partial<HomeBannerState> = {}, action) =>
    setActiveOverlayName.match(action) ? { activeOverlayName: action.payload } : state,
  );
  reducerRegistry.register("system", "lock", lockReducer);
  reducerRegistry.replaceReducers();
  homePagePopUpRegistry.register(REQUEST_PERMISSIONS_MODAL_NAME, 3, true);
  store.dispatch(localAuthPasscodeSuccess());
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const isOver = () => homePagePopUpRegistry.getIsJourneyEnded(REQUEST_PERMISSIONS_MODAL_NAME);
const android = (apiLevel: number) => () => simulate({ device: { os: "android", apiLevel } });
const refuseBiometrics = () => {
  simulate({ permissions: { notifications: "granted" } });
  return send(setLocalAuthMode("PASSCODE"));
};

test.each<[when: string, play: () => unknown, expected: string[]]>([
  ["the app hasn't asked yet", () => undefined, ["notifications"]],
  [
    "notifications were postponed 29 days ago",
    () => send(setRequestNotificationPermissionTimestamp(daysAgo(29))),
    ["biometrics"],
  ],
  [
    "notifications were postponed 31 days ago",
    () => send(setRequestNotificationPermissionTimestamp(daysAgo(31))),
    ["notifications"],
  ],
  ["the system has asked about notifications", () => send(setIsRequestedOSNotification(true)), ["biometrics"]],
  ["notifications are blocked", () => simulate({ permissions: { notifications: "blocked" } }), ["biometrics"]],
  [
    "both were postponed",
    async () => {
      await send(setRequestNotificationPermissionTimestamp(daysAgo(1)));
      await send(setRequestBiometricPermissionTimestamp(daysAgo(1)));
    },
    [],
  ],
  [
    "the phone has no biometrics",
    () => simulate({ permissions: { notifications: "granted" }, biometrics: { kind: "none" } }),
    [],
  ],
  ["the customer has refused biometrics", refuseBiometrics, []],
  ["Android 12 needs no permission for notifications", android(32), ["biometrics"]],
  ["Android 13 needs one", android(33), ["notifications"]],
])("the first question when %s", async (_when, play, expected) => {
  await play();
  await open();
  expect(asked()).toEqual([]);
  await takeTurn();
  expect(asked()).toEqual(expected);
  expect(isOver()).toBe(expected.length === 0);
});

test("one question follows the other, and the last answer closes them all", async () => {
  await open();
  await takeTurn();
  await press("ENABLE PUSH NOTIFICATIONS");
  expect(countSent(requestNotificationPermission.type)).toBe(1);
  await send(setIsUserRespondedNotiPermission(true));
  await play(() => undefined);
  expect([asked(), isOver()]).toEqual([["notifications", "biometrics"], false]);
  await press("Remind me later");
  expect([asked(), isOver()]).toEqual([[], true]);
});

test("a sign-out closes the questions", async () => {
  await open();
  await takeTurn();
  await send({ type: SIGN_OUT_START });
  await play(() => undefined);
  expect([asked(), isOver()]).toEqual([[], true]);
});

test("Android's back button postpones the questions, too", async () => {
  android(33)();
  await open();
  await takeTurn();
  await play(() => emit({ type: "back" }));
  expect(asked()).toEqual(["notifications", "biometrics"]);
  await play(() => emit({ type: "back" }));
  expect([asked(), isOver()]).toEqual([[], true]);
  const times = [setRequestNotificationPermissionTimestamp.type, setRequestBiometricPermissionTimestamp.type];
  expect(times.map(countSent)).toEqual([1, 1]);
});

describe("the sign-in by face or finger", () => {
  const mode = () => getLocalAuth(store.getState()).mode;
  beforeEach(() => simulate({ permissions: { notifications: "granted" } }));

  test.each([
    ["ios", "ENABLE FACE ID LOGIN", /just a glance/, "FACE_ID"],
    ["android", "ENABLE FINGERPRINT LOGIN", /a touch of your finger/, "TOUCH_ID"],
  ] as const)("is switched on (%s) once the phone has recognised the customer", async (os, button, text, choice) => {
    simulate({ device: { os } });
    await open();
    await takeTurn();
    screen.getByText(text);
    simulate({ biometrics: { next: "cancel" } });
    await press(button);
    expect([asked(), mode()]).toEqual([["biometrics"], ""]);
    simulate({ biometrics: { next: "recognised" } });
    await press(button);
    expect([asked(), mode()]).toEqual([[], choice]);
  });

  test("isn't switched on by a system prompt that is still open when the app locks", async () => {
    await open();
    await takeTurn();
    await press("ENABLE FACE ID LOGIN");
    await send({ type: PASSCODE_NOT_PASS });
    await press("Recognised");
    expect(mode()).toBe("");
  });

  test("isn't offered by links while the app is locked", async () => {
    await send({ type: PASSCODE_NOT_PASS });
    await show(
      bindScreenInfo("sample", "locked")(() => null),
      requestBioAuthPermissionScreen,
    );
    const id = await act(() => navigate(frontScreenId(), requestBioAuthPermissionScreen));
    await play(() => undefined);
    expect([asked(), isOpenScreen(String(id))]).toEqual([[], false]);
  });
});

test.each([
  ["notifications", requestNotiPermissionScreen],
  ["biometrics", requestBioAuthPermissionScreen],
])("a link opens the question about %s on a full screen, which closes after the answer", async (what, page) => {
  await show(
    bindScreenInfo("sample", "home")(() => null),
    page,
  );
  await play(() => navigate(frontScreenId(), page));
  expect(asked()).toEqual([what]);
  expect(screen.queryByTestId("backBtn")).toBeNull();
  await press("Remind me later");
  expect(asked()).toEqual([]);
});
