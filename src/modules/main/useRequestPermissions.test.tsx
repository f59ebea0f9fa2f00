// A screen that asks, on the real navigation, and a customer who answers.
import { cleanup, fireEvent, screen } from "@testing-library/react";
import { SIGN_OUT_START } from "@/framework/actionTypes";
import { navigate } from "@/framework/navigation/navigationService";
import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { homePagePopUpRegistry, reducerRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import {
  setIsRequestedOSNotification,
  setRequestBiometricPermissionTimestamp,
  setRequestNotificationPermissionTimestamp,
} from "@/framework/system/appActions";
import { getComponentId } from "@/framework/system/navigationSelectors";
import { setIsUserRespondedNotiPermission } from "@/framework/system/systemActions";
import { emit, simulate } from "@/platform/simulator";
import { requestNotificationPermission } from "@/src/modules/sfmc-push/actions/sfmcActions";
import { setActiveOverlayName } from "@/src/modules/vimo-home-revamp/actions/bannerActions";
import { REQUEST_PERMISSIONS_MODAL_NAME } from "@/src/modules/vimo-home-revamp/journeyNames";
import type { BannerState } from "@/src/modules/vimo-home-revamp/types";
import { registerPersistedReducer as registerLogin } from "@/src/modules/vimo-login/persistedReducer";
import { RequestBioAuthPermissionScreen, RequestNotiPermissionScreen } from "./screens/lateScreens";
import { countSent, play, prepare, send, show } from "./testPhone";
import { type PromptedPermission, useRequestPermissions } from "./useRequestPermissions";

const both: PromptedPermission[] = ["pushNotification", "biometric"];

function asker(isHomePopUp: boolean, dismissSelf: boolean) {
  return bindScreenInfo(
    "sample",
    "home",
  )(() => {
    useRequestPermissions(both, "sample/home", isHomePopUp, dismissSelf);
    return null;
  });
}
const open = async (isHomePopUp = false, dismissSelf = true) => {
  await show(asker(isHomePopUp, dismissSelf), RequestNotiPermissionScreen, RequestBioAuthPermissionScreen);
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
  reducerRegistry.register("vimo-home-revamp", "banner", (state: Partial<BannerState> = {}, action) =>
    setActiveOverlayName.match(action) ? { activeOverlayName: action.payload } : state,
  );
  reducerRegistry.replaceReducers();
});
afterEach(() => {
  cleanup();
  jest.useRealTimers();
  jest.restoreAllMocks();
});

const android = (apiLevel: number) => () => simulate({ device: { os: "android", apiLevel } });

test.each<[when: string, play: () => unknown, expected: string[]]>([
  ["nobody asked yet", () => undefined, ["notifications"]],
  [
    "notifications were put off 29 days ago",
    () => send(setRequestNotificationPermissionTimestamp(daysAgo(29))),
    ["biometrics"],
  ],
  [
    "notifications were put off 31 days ago",
    () => send(setRequestNotificationPermissionTimestamp(daysAgo(31))),
    ["notifications"],
  ],
  ["the app asked for notifications", () => send(setIsRequestedOSNotification(true)), ["biometrics"]],
  ["the phone knows the answer", () => simulate({ permissions: { notifications: "blocked" } }), ["biometrics"]],
  [
    "both were put off",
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
  ["Android 12 needs no permission", android(32), []],
  ["Android 13 asks for notifications only", android(33), ["notifications"]],
])("the first question when %s", async (_when, play, expected) => {
  await play();
  await open();
  expect(asked()).toEqual(expected);
});

test("one question follows the other, and the phone asks only those who agree", async () => {
  await open();
  await press("Remind me later");
  expect(asked()).toEqual(["biometrics"]);
  simulate({ biometrics: { next: "cancel" } });
  await press("ENABLE FACE ID LOGIN");
  expect(asked()).toEqual(["biometrics"]);
  simulate({ biometrics: { next: "recognised" } });
  await press("ENABLE FACE ID LOGIN");
  expect(asked()).toEqual([]);
  expect(countSent("app/vimo-login/actions/authActions/SET_IS_REQUESTED_OS_BIO_AUTH")).toBe(1);
});

test("Android's back key means later, too", async () => {
  android(33)();
  await open();
  await play(() => emit({ type: "back" }));
  expect(asked()).toEqual([]);
  expect(countSent(setRequestNotificationPermissionTimestamp.type)).toBe(1);
});

test.each([
  ["notifications", RequestNotiPermissionScreen],
  ["biometrics", RequestBioAuthPermissionScreen],
])("a link's page about %s fills the screen, and closes with its answer", async (what, page) => {
  await show(
    bindScreenInfo("sample", "home")(() => null),
    page,
  );
  await play(() => navigate(getComponentId(store.getState()), page));
  expect(asked()).toEqual([what]);
  expect(screen.queryByTestId("backBtn")).toBeNull();
  await press("Remind me later");
  expect(asked()).toEqual([]);
});

describe("on the home screen", () => {
  beforeEach(async () => {
    homePagePopUpRegistry.register(REQUEST_PERMISSIONS_MODAL_NAME, 3, true);
    await open(true, false);
  });
  const isOver = () => homePagePopUpRegistry.getIsJourneyEnded(REQUEST_PERMISSIONS_MODAL_NAME);

  test("the questions wait for their turn, and the last answer closes them all", async () => {
    expect(asked()).toEqual([]);
    await send(setActiveOverlayName(REQUEST_PERMISSIONS_MODAL_NAME));
    await play(() => undefined);
    expect(asked()).toEqual(["notifications"]);
    await press("ENABLE PUSH NOTIFICATIONS");
    expect(countSent(requestNotificationPermission.type)).toBe(1);
    await send(setIsUserRespondedNotiPermission(true));
    await play(() => undefined);
    expect(asked()).toEqual(["notifications", "biometrics"]);
    expect(isOver()).toBe(false);
    await press("Remind me later");
    expect(asked()).toEqual([]);
    expect(isOver()).toBe(true);
  });

  test("a sign-out ends them", async () => {
    await send(setActiveOverlayName(REQUEST_PERMISSIONS_MODAL_NAME));
    await play(() => undefined);
    await send({ type: SIGN_OUT_START });
    await play(() => undefined);
    expect([asked(), isOver()]).toEqual([[], true]);
  });
});
