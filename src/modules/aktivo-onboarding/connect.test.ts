// Tests what a press on a source does: on both systems, in each state, and if something fails.

import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { logQueue } from "@/framework/log/LogQueue";
import { store } from "@/framework/store/storeIndex";
import type { OperatingSystem } from "@/platform/device/os";
import * as navigation from "@/platform/navigation/navigation";
import { calls, simulate } from "@/platform/simulator";
import * as plainStore from "@/platform/storage/plainStore";
import * as tracker from "@/platform/vendors/tracker";
import { simulateFault } from "@/scripts/connectSandbox";
import { fetchReadStateSuccess } from "@/src/shared/customer/actions/readStateActions";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import * as actions from "./actions/aktivoActions";
import { alerts, allowSteps, begin, SETTINGS, sent, showPage, uploads, visitHome, whenIdle } from "./testTracker";

/** Returns the code of each alert, or "settings" if it has none. */
const shownAlerts = () => alerts().map((text) => (text.startsWith("(") ? text : "settings"));
const opened = () =>
  calls("links")
    .filter(({ name }) => name === "openUrl")
    .map(({ args }) => deepLinkParse(String(args[0])));
const AUTHORISATION = "/phone/tracker/devices/authorisation";
const statusOf = (device: TrackerDevice) => getDeviceConfig(store.getState(), device);

async function press(device: TrackerDevice): Promise<void> {
  store.dispatch(actions.connectDevice(device));
  await whenIdle(150);
}

async function beginOn(system: OperatingSystem, loginId?: string): Promise<void> {
  await begin(loginId, system);
  // The customer presses the first button of each alert. The settings screen is open, because it shows all errors.
  simulate({ dialogs: { alert: 0 } });
  await showPage(SETTINGS);
  await visitHome();
  await whenIdle(150);
}

afterEach(() => jest.restoreAllMocks());

const answer = (isAllowed: boolean) => simulate({ health: { answer: isAllowed } });

test.each<[OperatingSystem, TrackerDevice, string, () => unknown, isConnected: boolean, alerts: string[]]>([
  ["ios", "AppleHealth", "allows it", () => answer(true), true, []],
  ["ios", "AppleHealth", "refuses it", () => answer(false), false, ["settings"]],
  [
    "ios",
    "AppleHealth",
    "has refused before, and isn't asked again",
    async () => {
      answer(false);
      await press("AppleHealth");
      answer(true);
    },
    false,
    ["settings", "settings"],
  ],
  [
    "ios",
    "AppleHealth",
    "can't be asked, because the request fails",
    () => simulate({ tracker: { requestHealthData: "rejects", requestFitness: "rejects" } }),
    false,
    ["(EXP-A01)"],
  ],
  ["ios", "GoogleFit", "doesn't have it", () => answer(true), false, []],
  ["android", "AppleHealth", "doesn't have it", () => answer(true), false, []],
  ["android", "GoogleFit", "allows it", () => answer(true), true, []],
  ["android", "GoogleFit", "refuses it", () => answer(false), false, []],
  [
    "android",
    "GoogleFit",
    "has refused before",
    async () => {
      answer(false);
      await press("GoogleFit");
      answer(true);
    },
    false,
    ["settings"],
  ],
  [
    "android",
    "GoogleFit",
    "has an old phone, which needs no activity permission",
    async () => {
      simulate({ device: { apiLevel: 28 } });
      answer(true);
    },
    true,
    [],
  ],
  [
    "android",
    "GoogleFit",
    "can't be asked, because the request fails",
    () => simulate({ tracker: { requestGoogleFitPermission: "rejects" }, health: { answer: true } }),
    false,
    ["(EXP-A01)"],
  ],
])("%s, %s: the customer %s", async (system, device, _what, prepare, isConnected, expected) => {
  await beginOn(system);
  await prepare();
  await press(device);
  expect([statusOf(device).connected, shownAlerts()]).toEqual([isConnected, expected]);
  expect(statusOf(device).loading).toBe(false);
  // The steps are uploaded at once, and not only at the next visit.
  expect((await uploads()).length > 0).toBe(isConnected);
});

test("the app offers the cloud link of Google Fit after connecting it", async () => {
  await beginOn("android");
  answer(true);
  await press("GoogleFit");
  expect(opened()).toMatchObject([{ pathname: "/tracker-sync", query: { deviceType: "GoogleFitCloud" } }]);
});

test("the state says if a phone has no Google Fit", async () => {
  await plainStore.set("phone/noGoogleFit", "true");
  await beginOn("android");
  expect(statusOf("GoogleFit").isPlayStorePackageInstalled).toBe(false);
});

test("a watch opens its partner's page with the complete address", async () => {
  await beginOn("ios");
  await press("Garmin");
  const [{ host = "", pathname = "", query = {} } = {}] = opened();
  expect(host + pathname).toBe("aktivo-onboarding/webview");
  expect(new URL(String(query.url)).searchParams.get("redirect_uri")).toBe(query.redirectURLSuccess);
  expect(query).toMatchObject({ device: "Garmin", method: "GET", isHideTopbarBackButton: "true" });
});

test.each<[string, () => unknown]>([
  ["fails", () => simulateFault({ route: AUTHORISATION, status: 500 })],
  ["returns no page", () => simulateFault({ route: AUTHORISATION, body: {} })],
  [
    "refuses the sign-in",
    async () => {
      await tracker.invalidateUser("AK-0005");
      await simulateFault({ route: "/phone/tracker/login", status: 500 });
    },
  ],
])("the customer sees an error and no spinner if the platform %s", async (_how, fail) => {
  await beginOn("ios");
  await showPage();
  await fail();
  await press("Fitbit");
  expect([opened(), shownAlerts(), statusOf("Fitbit")]).toEqual([
    [],
    ["(EXP-A01)"],
    expect.objectContaining({ loading: false, connected: false }),
  ]);
});

test("a press on a source signs the tracker in again if necessary", async () => {
  await beginOn("ios");
  await tracker.invalidateUser("AK-0005");
  await press("Fitbit");
  expect([opened().length, shownAlerts()]).toEqual([1, []]);
});

const openHome = () => navigation.push(navigation.findOpenScreenId(SETTINGS) ?? "", { name: "vimo-home-revamp/home" });

test.each<[string, () => unknown, opened: string[]]>([
  ["waits", () => undefined, ["Fitbit"]],
  ["presses another watch", () => store.dispatch(actions.connectDevice("Garmin")), ["Garmin"]],
  ["goes to another page", openHome, []],
  ["locks the app", () => store.dispatch({ type: PASSCODE_NOT_PASS }), []],
])("a slow partner's page opens only while the customer waits: the customer %s", async (_what, act, expected) => {
  await beginOn("ios");
  await simulateFault({ route: AUTHORISATION, delay: 200 });
  store.dispatch(actions.connectDevice("Fitbit"));
  await whenIdle(50);
  expect(statusOf("Fitbit").loading).toBe(true);
  await act();
  await whenIdle(300);
  expect(opened().map(({ query }) => query.device)).toEqual(expected);
  expect(statusOf("Fitbit").loading).toBe(false);
});

test.each<[string, number, isClosed: boolean, alerts: string[]]>([
  ["opens", 200, true, []],
  ["can't be loaded", 500, false, ["(EXP-A01)"]],
])("the screen for the cloud link, if the partner's page %s", async (_how, status, isClosed, expected) => {
  await beginOn("android");
  jest.spyOn(window, "open").mockReturnValue(null);
  const invitation = await openHome();
  if (status !== 200) await simulateFault({ route: AUTHORISATION, status });
  store.dispatch(actions.connectDevice("GoogleFitCloud", invitation));
  await whenIdle(150);
  expect([calls("inAppBrowser").length, !navigation.isOpenScreen(invitation), shownAlerts()]).toEqual([
    isClosed ? 1 : 0,
    isClosed,
    expected,
  ]);
});

/** The customer has read all tutorials. */
const read = ["fitbit", "garmin"].map((name) => ({ id: `tracker-tutorial-${name}`, clickCount: 1 }));

test.each<[string, number, () => unknown, isGarminConnected: boolean, isContinued: boolean, alertCount: number]>([
  ["the customer keeps the Garmin", 0, () => undefined, true, false, 1],
  ["the customer disconnects the Garmin", 1, () => undefined, false, true, 1],
  ["the Garmin can't be disconnected", 1, () => simulate({ tracker: { disconnectDevice: "rejects" } }), true, false, 2],
])("a Fitbit while a Garmin is connected: %s", async (_what, choice, prepare, isConnected, isContinued, count) => {
  await beginOn("ios", "waikeung.ng@example.com");
  store.dispatch(fetchReadStateSuccess({ features: read }));
  expect([statusOf("Garmin").connected, statusOf("Fitbit").revoked]).toEqual([true, true]);
  simulate({ dialogs: { alert: choice } });
  await prepare();
  store.dispatch(actions.startConnectFlow("Fitbit", "Component1"));
  await whenIdle(150);
  expect([statusOf("Garmin").connected, sent.includes("SHOW_THIRD_PARTY_POPUP"), alerts().length]).toEqual([
    isConnected,
    isContinued,
    count,
  ]);
});

const confirmEnd = () => {
  simulate({ dialogs: { alert: 1 } });
  store.dispatch(actions.disconnectDevice("Garmin"));
};

test.each<[string, disconnect: () => unknown, meanwhile: () => unknown, alerts: string[]]>([
  ["the customer waits", confirmEnd, () => undefined, ["(EXP-A01)"]],
  ["the customer goes to another page", confirmEnd, () => showPage(), []],
  [
    "the app disconnects it without a question",
    () => store.dispatch(actions.disconnectTracker({ device: "Garmin" })),
    () => undefined,
    [],
  ],
])("the error for a watch that can't be disconnected: %s", async (_what, disconnect, meanwhile, expected) => {
  await beginOn("ios", "waikeung.ng@example.com");
  await showPage();
  await simulateFault({ route: "/phone/tracker/devices/disconnection", status: 500, delay: 200 });
  disconnect();
  await whenIdle(50);
  expect(statusOf("Garmin").loading).toBe(true);
  await meanwhile();
  await whenIdle(300);
  expect(shownAlerts().filter((text) => text !== "settings")).toEqual(expected);
  expect(statusOf("Garmin")).toMatchObject({ loading: false, connected: true });
});

test("a watch that was connected elsewhere meanwhile must be disconnected first, too", async () => {
  await beginOn("ios", "waikeung.ng@example.com");
  store.dispatch(actions.fetchConnectInfoSuccess({ device: "Garmin", connected: false }));
  await press("Fitbit");
  expect([opened(), alerts().length, statusOf("Garmin").connected]).toEqual([[], 1, true]);
});

const disconnections = () =>
  calls("tracker")
    .filter(({ name }) => name === "disconnectDevice")
    .map(({ args }) => args[0]);

test("if the customer signs in at both partners in the phone's browser, the watch that they pressed last stays", async () => {
  await beginOn("ios");
  for (const device of ["Fitbit", "Garmin"] as const) await press(device);
  await simulateFault({
    route: "/phone/tracker/devices",
    body: { devices: { garmin: "connected", fitbit: "connected" } },
  });
  store.dispatch(actions.fetchConnectInfo());
  await whenIdle(150);
  expect(disconnections()).toEqual(["fitbit"]);
});

describe("with two connected watches", () => {
  const refresh = async () => {
    store.dispatch(actions.fetchConnectInfo());
    await whenIdle(150);
  };

  beforeEach(async () => {
    await beginOn("ios", "waikeung.ng@example.com");
    const devices = { garmin: "connected", fitbit: "connected" };
    await simulateFault({ route: "/phone/tracker/devices", body: { devices } });
  });

  test.each<[string, chosen: TrackerDevice[], replaced: string[]]>([
    ["the one that was chosen last stays", ["Garmin", "Fitbit"], ["garmin"]],
    ["both stay if they were chosen on another phone", [], []],
  ])("%s", async (_what, chosen, replaced) => {
    for (const device of chosen) store.dispatch(actions.watchChosen({ device }));
    await refresh();
    expect(disconnections()).toEqual(replaced);
  });

  test("the app tries only once to disconnect one of them", async () => {
    simulate({ tracker: { disconnectDevice: "rejects" } });
    store.dispatch(actions.watchChosen({ device: "Fitbit" }));
    await refresh();
    await refresh();
    expect(disconnections()).toEqual(["garmin"]);
  });
});

test("two revoked watches can be disconnected at the same time", async () => {
  await beginOn("ios", "waikeung.ng@example.com");
  store.dispatch(actions.disconnectTracker({ device: "Fitbit" }));
  store.dispatch(actions.disconnectTracker({ device: "Garmin" }));
  await whenIdle(150);
  expect(await tracker.loadConnectedDevice()).toEqual(
    ["garmin", "fitbit", "googlefitcloud"].map((platform) => ({ platform, connectionStatus: "disconnected" })),
  );
});

test("the log names a connected watch that the app doesn't know", async () => {
  await beginOn("ios");
  jest.spyOn(tracker, "loadConnectedDevice").mockResolvedValue([{ platform: "Garmin", connectionStatus: "connected" }]);
  store.dispatch(actions.fetchConnectInfo());
  await whenIdle();
  expect(logQueue.getLogs().at(-1)?.message).toContain("doesn't know: Garmin");
});

test("a status update without changes leaves the state object as it is", async () => {
  await beginOn("android", "waikeung.ng@example.com");
  await allowSteps();
  store.dispatch(actions.fetchConnectInfo());
  await whenIdle();
  const before = store.getState()["aktivo-onboarding"]?.aktivo;
  store.dispatch(actions.fetchConnectInfo());
  await whenIdle();
  expect(store.getState()["aktivo-onboarding"]?.aktivo).toBe(before);
});
