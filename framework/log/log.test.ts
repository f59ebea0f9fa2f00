import { logRegistry, reducerRegistry } from "../registries";
import { resetForTests } from "../resetForTests";
import { getLogger } from "./getLogger";
import { logConsumer } from "./LogConsumer";
import { logQueue } from "./LogQueue";
import type { LogAppender, LogConfig, LogRecord } from "./types";

const logger = getLogger("vimo-eb");
const messages = () => logQueue.getLogs().map(({ message }) => message);

function configure(config: LogConfig) {
  reducerRegistry.register("main-log", "config", () => config);
  reducerRegistry.replaceReducers();
}

beforeEach(resetForTests);
afterEach(() => jest.useRealTimers());

test("records of a process share an id and have numbers, and a new process starts after its end", () => {
  logger.info("a", "CLAIM");
  logger.warn("b", "CLAIM");
  logger.info("apart");
  logger.error("c", "CLAIM");
  logger.clearMarks("CLAIM");
  logger.info("d", "CLAIM");

  const parts = messages().map((message) => /^\[([\w-]{36})\] (.*)$/.exec(message));
  expect(parts.map((part) => part?.[2])).toEqual([
    "CLAIM: 1. a",
    "CLAIM: 2. b",
    undefined,
    "CLAIM: 3. c",
    "CLAIM: 1. d",
  ]);
  const ids = parts.flatMap((part) => part?.[1] ?? []);
  expect(new Set(ids.slice(0, 3)).size).toBe(1);
  expect(ids[3]).not.toBe(ids[0]);
});

test("a process that begins with a mark starts at 1, too, and is measured from its latest mark", () => {
  jest.useFakeTimers({ now: new Date("2024-05-05T10:00:00.400Z") });
  logger.mark("FETCH");
  jest.setSystemTime(new Date("2024-05-05T10:00:02.000Z"));
  expect(logger.measure("FETCH")).toBe(2000);
  expect(logger.measure("OTHER")).toBe(0);
  logger.info("done", "FETCH");
  expect(messages()[0]).toMatch(/FETCH: 1\. done$/);
});

test.each([
  ["ERROR", ["error"]],
  ["all", ["debug", "info", "error"]],
  ["OFF", []],
  ["no such level", ["info", "error"]],
  [JSON.parse("3"), ["info", "error"]],
])("the log stores these records with the level %s", (logLevel, kept) => {
  configure({ logLevel });
  logger.debug("debug", "P");
  logger.info("info", "P");
  logger.error("error", "P");
  expect(messages().map((message) => message.split(". ")[1])).toEqual(kept);
  // A dropped record gets no number.
  if (kept.length > 0) expect(messages()[0]).toContain("P: 1. ");
});

test("a full queue drops new records", () => {
  configure({ logQueueSize: 2 });
  for (const message of ["a", "b", "c"]) logger.info(message);
  expect(messages()).toEqual(["a", "b"]);
  expect(logQueue.getAndRemoveLogs(1)).toHaveLength(1);
  logger.info("d");
  expect(messages()).toEqual(["b", "d"]);
});

test("a batch contains the device's data but no token, and each record keeps its user", () => {
  const batches: LogRecord[][] = [];
  const appender: LogAppender = { push: (records) => batches.push([...records]), flush: () => undefined };
  logRegistry.register("main-logger-console", "ConsoleLogAppender", appender);
  logger.info("before sign-in");
  logQueue.setJovId("first");
  logger.info("after");

  const device = { jovId: "second", uuid: "u1", systemName: "iOS", accessToken: "secret" };
  expect(logConsumer.sendToAppender(logQueue.getLogs(), logConsumer.constructDeviceInfoLog(device))).toBe(true);
  expect(batches[0]?.map(({ jovId }) => jovId)).toEqual(["second", "first"]);
  expect(batches[0]?.[0]).toMatchObject({ message: "before sign-in", deviceUniqueId: "u1", appEnv: "LOCAL" });
  expect(JSON.stringify(batches)).not.toContain("secret");

  appender.push = () => {
    throw new Error("full");
  };
  expect(logConsumer.sendToAppender([], logConsumer.constructDeviceInfoLog(device))).toBe(false);
});
