import { appState, onAppState } from "./device/appState";
import { app, readDevice } from "./device/device";
import { getPosition } from "./device/getPosition";
import { getSetting, removeSetting, setSetting } from "./device/nativeSettings";
import { checkPermission, readNotificationPermission, requestPermission } from "./device/permissions";
import { network, onNetwork } from "./http/network";
import { emit, resetPhone, simulate } from "./simulator";
import * as plainStore from "./storage/plainStore";
import * as secureStore from "./storage/secureStore";
import { secureStoreOptions } from "./storage/secureStoreOptions";

test("a secret that was stored under other options isn't found", async () => {
  await secureStore.set("aktivoData", "login");
  await plainStore.set("aktivoData", "readable");
  const replaced = jest.replaceProperty(secureStoreOptions, "keychainService", "myKeychain");
  expect([await secureStore.get("aktivoData"), await secureStore.keys()]).toEqual([null, []]);
  replaced.restore();
  expect([await secureStore.get("aktivoData"), await secureStore.keys()]).toEqual(["login", ["aktivoData"]]);
  resetPhone();
  expect([await secureStore.get("aktivoData"), await plainStore.get("aktivoData")]).toEqual([null, null]);
});

test("a failed read rejects, and callers that don't wait can ignore the failure", async () => {
  simulate({ fail: { secureStore: "locked" } });
  await expect(secureStore.get("a")).rejects.toThrow("locked");
  simulate({ fail: { secureStore: "locked", plainStore: "full" } });
  secureStore.set("a", "b");
  plainStore.set("a", "b");
  // An unhandled rejection would fail the test in this turn.
  await new Promise((resolve) => setTimeout(resolve, 0));
});

test("network listeners receive the current state first, and then each change", async () => {
  const received: unknown[] = [];
  const stop = onNetwork(({ isConnected, type }) => received.push([isConnected, type]));
  await network();
  emit({ type: "network", isConnected: false });
  emit({ type: "network" });
  stop();
  emit({ type: "network", isConnected: false });
  expect(received).toEqual([
    [true, "wifi"],
    [false, "none"],
    [true, "wifi"],
  ]);
});

test("the app state and its changes are reported", () => {
  const received = jest.fn();
  onAppState(received);
  emit({ type: "appState", state: "background" });
  expect([appState(), received.mock.calls]).toEqual(["background", [["background"]]]);
});

test("permissions follow the customer's answers, and old Android versions need none for notifications", async () => {
  expect([await checkPermission("camera"), await readNotificationPermission()]).toEqual([
    "denied",
    { authorizationStatus: 0 },
  ]);
  expect([
    await requestPermission("camera"),
    await checkPermission("camera"),
    await checkPermission("location"),
  ]).toEqual(["granted", "granted", "denied"]);
  simulate({ permissions: { notifications: "blocked" } });
  expect([await requestPermission("notifications"), await readNotificationPermission()]).toEqual([
    "blocked",
    { authorizationStatus: 1 },
  ]);
  simulate({ device: { os: "android", apiLevel: 32 } });
  expect([await checkPermission("notifications"), await readNotificationPermission()]).toEqual([
    "granted",
    { alert: true },
  ]);
});

test("the position requests its permission itself, and rejects after a refusal", async () => {
  simulate({ position: { latitude: 0 } });
  expect((await getPosition()).latitude).toBe(0);
  simulate({ permissions: { location: "blocked" } });
  await expect(getPosition()).rejects.toThrow("Not authorized to use location services");
});

test("a missing setting rejects, and the customer can change settings outside the app", async () => {
  await expect(getSetting("ResetData")).rejects.toThrow("ResetData");
  emit({ type: "setting", key: "ResetData", value: "1" });
  expect(await getSetting("ResetData")).toBe("1");
  await setSetting("ResetData", 0);
  expect(await getSetting("ResetData")).toBe(0);
  await removeSetting("ResetData");
  await expect(getSetting("ResetData")).rejects.toThrow();
});

test("the phone keeps its id, and the app's version can be simulated", async () => {
  const { uniqueId, systemName } = await readDevice();
  simulate({ device: { os: "android" }, app: { version: "9.1.0" } });
  expect(await readDevice()).toMatchObject({ uniqueId, systemName: "Android", readableVersion: "9.1.0.1" });
  expect([systemName, app.version]).toEqual(["iOS", "9.1.0"]);
});
