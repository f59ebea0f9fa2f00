import { idleTime, recordActivity } from "@/framework/system/idleTime";
import { FullScreen } from "./FullScreen";

beforeEach(() => {
  jest.useFakeTimers();
  recordActivity();
});
afterEach(() => jest.useRealTimers());

/** Lets this time pass, and returns the idle time. Both are in minutes. */
function pass(minutes: number): number {
  jest.advanceTimersByTime(minutes * 60_000);
  return Math.round(idleTime() / 60_000);
}

test.each([
  ["one of ours holds the lock off", true, 0],
  ["a foreign one doesn't", false, 4],
])("of films, %s", (_what, isTrusted, alone) => {
  const page = new FullScreen({ props: { onChangeFullScreen() {} }, isInView: true });
  page.report(true, isTrusted);
  expect(pass(4)).toBe(alone);
});

test("a film holds the lock off as long as it's in view, and again when the customer is back", () => {
  const onChangeFullScreen = jest.fn();
  const page = new FullScreen({ props: { onChangeFullScreen }, isInView: true });
  page.report(true, true);
  page.leave();
  expect(pass(2)).toBe(2);
  page.comeBack();
  expect(pass(2)).toBe(0);
  page.end();
  expect(pass(2)).toBe(2);
  page.comeBack();
  expect(pass(1)).toBe(3);
  expect(onChangeFullScreen.mock.calls.flat()).toEqual([true, false, true, false]);
});
