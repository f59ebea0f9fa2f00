import { idleTime, recordActivity } from "@/framework/system/idleTime";
import { postponeLock } from "./postponeLock";

beforeEach(() => {
  jest.useFakeTimers();
  recordActivity();
});
afterEach(() => jest.useRealTimers());

/** The app locks after five idle minutes, so all cases have fewer. */
test.each<[occupation: "watching" | "writing" | "reading", minutes: number, idleMinutes: number]>([
  ["watching", 59, 0],
  ["watching", 64, 4],
  ["writing", 29, 0],
  ["writing", 34, 4],
  ["reading", 14, 0],
  ["reading", 19, 4],
])("%s for %i minutes without a touch counts as %i idle minutes", (occupation, minutes, idleMinutes) => {
  const report = setInterval(() => postponeLock(occupation), 1000);
  jest.advanceTimersByTime(minutes * 60_000);
  expect(Math.round(idleTime() / 60_000)).toBe(idleMinutes);
  clearInterval(report);
});

test("the lock can't be postponed after the idle time is over", () => {
  jest.advanceTimersByTime(6 * 60_000);
  postponeLock("watching");
  expect(Math.round(idleTime() / 60_000)).toBe(6);
});
