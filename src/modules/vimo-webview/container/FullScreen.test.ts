import { idleTime, renewLastAccess } from "@/framework/system/idleTime";
import { FullScreen } from "./FullScreen";

beforeEach(() => {
  jest.useFakeTimers();
  renewLastAccess();
});
afterEach(() => jest.useRealTimers());

const pass = (minutes: number) => jest.advanceTimersByTime(minutes * 60_000);
const minutesAlone = () => Math.round(idleTime() / 60_000);

test.each([
  ["one of ours holds the lock off", true, 59, 0],
  ["but an hour at most", true, 64, 4],
  ["a foreign one doesn't", false, 4, 4],
])("of films, %s", (_what, isTrusted, minutes, alone) => {
  const page = new FullScreen({ props: { onChangeFullScreen() {} }, isInView: true });
  page.report(true, isTrusted);
  pass(minutes / 2);
  // It may say so again and again.
  page.report(true, isTrusted);
  pass(minutes / 2);
  expect(minutesAlone()).toBe(alone);

  page.end();
  pass(1);
  expect(minutesAlone()).toBe(alone + 1);
});
