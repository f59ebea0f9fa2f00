// Follows log lines from a feature's logger to telemetry.
import { APP_START_COMPLETED } from "@/framework/actionTypes";
import { loadModules, runSignOutHooks, setModuleList } from "@/framework/loadModules";
import { getLogger } from "@/framework/log/getLogger";
import { logRegistry } from "@/framework/registries";
import { resetForTests } from "@/framework/resetForTests";
import { store } from "@/framework/store/storeIndex";
import { storeBuildInfo } from "@/framework/system/stateActions";
import { calls, emit, simulate } from "@/platform/simulator";
import { signInWithFakeToken } from "@/scripts/simulateServices";
import { stopLogFlush } from "@/src/modules/main-log/logFlush";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";
import { moduleList } from "../moduleList";
import { appenderLogQueue } from "./LogQueue";
import type { AppenderConfig } from "./types";

const logger = getLogger("vimo-eb");

/** Returns one property of each event that telemetry received. */
const sent = (property = "message_1") =>
  calls("telemetry")
    .filter(({ name }) => name === "trackEvent")
    .map(({ args }) => (args[1] as Record<string, unknown>)[property]);

const load = (config: AppenderConfig = {}) =>
  loadModules({ modules: { "main-log": {}, "main-logger-appinsight": { isLogEnabled: true, ...config } } });

const intervals = (count: number) => jest.advanceTimersByTimeAsync(count * 5000);

beforeAll(() =>
  AppInsightsClient.getInstance().init({
    instrumentationKey: "key",
    app: "",
    platform: "",
    captureCaughtError: false,
    due: new Promise(() => undefined),
  }),
);
beforeEach(() => {
  jest.useFakeTimers();
  resetForTests();
  appenderLogQueue.getAndRemoveLogs();
  setModuleList(moduleList);
  for (const { registerPersistedReducer } of moduleList.values()) registerPersistedReducer?.();
});
afterEach(() => {
  stopLogFlush();
  jest.useRealTimers();
});

test("five lines are sent at a time, with the device and the customer", async () => {
  await load();
  signInWithFakeToken("A12345678");
  store.dispatch({ type: APP_START_COMPLETED });
  store.dispatch(storeBuildInfo({ os: "iOS", systemVersion: "18.5", version: "1.2.3" }));
  for (const line of ["1", "2", "3", "4", "5", "6"]) logger.info(line);
  await intervals(1);
  expect(sent()).toEqual(["1", "2", "3", "4", "5"]);
  await intervals(1);
  expect(sent()).toHaveLength(6);
  expect([sent("jovId")[0], sent("deviceOSVersion")[0], sent("appInfo")[0]]).toEqual([
    "A12345678",
    "iOS 18.5",
    "DUVIR LOCAL IOS 1.2.3",
  ]);
});

test("lines after a sign-out don't contain the customer's id", async () => {
  await load();
  signInWithFakeToken("A12345678");
  store.dispatch({ type: APP_START_COMPLETED });
  logger.info("before");
  await runSignOutHooks();
  logger.info("after");
  await intervals(1);
  const customerOf = (line: string) => sent("jovId")[sent().indexOf(line)];
  expect([customerOf("before"), customerOf("after")]).toEqual(["A12345678", ""]);
});

const parts = ["message_1", "message_2", "message_3", "message_4"];

test.each([
  ["a long line", "a".repeat(600), [125, 125, 125, 125]],
  ["two lines", `${"a".repeat(130)}\r\n\nb`, [125, 5, 1, 0]],
  ["an empty line", "", [0, 0, 0, 0]],
])("a message with %s is cut into parts", async (_what, message, lengths) => {
  await load();
  logger.info(message);
  await intervals(1);
  expect(parts.map((part) => String(sent(part)[0]).length)).toEqual(lengths);
});

test.each([
  ["a policy number where the line is cut", `${"a".repeat(120)}12345678AB`, "12345"],
  ["a token", 'Posting to the page: {"token":"s3cr3t"}', "s3cr3t"],
  ["a sign-in code", "Opening vivuzizer://home?code=s3cr3t", "s3cr3t"],
])("telemetry never gets %s", async (_what, message, secret) => {
  await load();
  logger.info(message, "PASSCODE");
  await intervals(1);
  const line = parts.map((part) => sent(part)[0]).join("");
  expect(line).toMatch(/^\[[\w-]{36}\] PASSCODE: 1\. .*XXX/);
  expect(line).not.toContain(secret);
});

test("lines wait for the network, and are dropped if the settings exclude them", async () => {
  await load({ logLevel: "warn" });
  simulate({ network: { isInternetReachable: false } });
  logger.info("too low");
  logger.warn("waits");
  await intervals(2);
  expect(sent()).toEqual([]);
  simulate({ network: { isInternetReachable: true } });
  await intervals(1);
  expect(sent()).toEqual(["waits"]);

  await load({ isLogEnabled: false });
  logger.warn("unwanted");
  await intervals(1);
  expect(appenderLogQueue.getLogs()).toEqual([]);
  expect(sent()).toHaveLength(1);
});

test("lines can be saved on the device until the next interval sends them", async () => {
  const saved = () => store.getState().persistedReducer?.["main-logger-appinsight-log"]?.logs.length;
  await load({ shouldPersistLog: true, logQueueSize: 2 });
  for (const line of ["1", "2", "3"]) logger.info(line);
  await intervals(1);
  expect([saved(), sent()]).toEqual([2, []]);
  await intervals(1);
  expect([saved(), sent()]).toEqual([0, ["1", "2"]]);
});

test.each([
  ["sent at once", true, { telemetry: 12, saved: 0 }],
  ["saved if there is no network, and sent later", false, { telemetry: 0, saved: 12 }],
])("when the customer leaves the app, all lines are %s", async (_what, isInternetReachable, expected) => {
  const found = () => ({
    telemetry: sent().length,
    saved: store.getState().persistedReducer?.["main-logger-appinsight-log"]?.logs.length,
  });
  await load();
  simulate({ network: { isInternetReachable } });
  for (let line = 1; line <= 12; line += 1) logger.info(String(line));
  emit({ type: "appState", state: "background" });
  await jest.advanceTimersByTimeAsync(0);
  expect(found()).toEqual(expected);
  expect(calls("telemetry").at(-1)?.name).toBe("flush");

  emit({ type: "appState", state: "active" });
  simulate({ network: { isInternetReachable: true } });
  await intervals(3);
  expect(found()).toEqual({ telemetry: 12, saved: 0 });
});

test("a line that can't be sent is dropped after four attempts", async () => {
  await load();
  const track = jest.spyOn(AppInsightsClient.getInstance(), "trackEvent").mockImplementation(() => {
    throw new Error("broken");
  });
  logger.info("bad luck");
  await intervals(3);
  expect(appenderLogQueue.getLogs()).toMatchObject([{ retryCount: 3 }]);
  await intervals(3);
  expect([appenderLogQueue.getLogs(), track.mock.calls.length]).toEqual([[], 4]);
  track.mockRestore();
});

test("lines stay in the queue while an appender fails, and while there is none", async () => {
  await load();
  logRegistry.clearAll();
  logger.info("patient");
  await intervals(1);
  logRegistry.register("broken", "appender", {
    push() {
      throw new Error("full");
    },
    flush() {},
  });
  await intervals(1);
  logRegistry.register("broken", "appender", { push() {}, flush() {} });
  await intervals(1);
  expect(sent()).toContain("patient");
});
