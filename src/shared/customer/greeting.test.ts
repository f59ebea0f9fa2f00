import { act, renderHook } from "@testing-library/react";
import { getGreetingMessageKey, useGreetingUpdates } from "./greeting";

afterEach(() => jest.useRealTimers());

test.each([
  ["00:00", "EVENING"],
  ["04:59", "EVENING"],
  ["05:00", "MORNING"],
  ["11:59", "MORNING"],
  ["12:00", "AFTERNOON"],
  ["17:59", "AFTERNOON"],
  ["18:00", "EVENING"],
])("at %s it's %s", (time, part) => {
  jest.useFakeTimers({ now: new Date(`2026-03-02T${time}:00`) });
  expect(getGreetingMessageKey()).toBe(`UI_HEADER_GOOD_${part}`);
});

test("an open screen changes its greeting at noon", () => {
  jest.useFakeTimers({ now: new Date("2026-03-02T11:58:30") });
  const { result } = renderHook(() => {
    useGreetingUpdates();
    return getGreetingMessageKey();
  });
  act(() => jest.advanceTimersByTime(120_000));
  expect(result.current).toBe("UI_HEADER_GOOD_AFTERNOON");
});
