import { runInNewContext } from "node:vm";
import { os, windowSize } from "./device/os";
import { calls, emit, onPhoneEvent, record, resetPhone, simulate } from "./simulator";

test("answers are laid over the defaults, also when another window made them", () => {
  simulate(runInNewContext("({ device: { os: 'android', window: { width: 320 } } })"));
  expect(os()).toBe("android");
  expect(windowSize()).toEqual({ width: 320, height: window.innerHeight });
});

test("a service that was told to fail does so once", () => {
  simulate({ fail: { files: "disk full" } });
  expect(() => record("clipboard", "copyText")).not.toThrow();
  expect(() => record("files", "remove", "/a")).toThrow("disk full");
  expect(() => record("files", "remove", "/b")).not.toThrow();
  expect(calls("files").map((call) => call.args)).toEqual([["/a"], ["/b"]]);
  resetPhone();
  expect(calls()).toEqual([]);
});

test("the same listener may listen twice, and each subscription ends by itself", () => {
  const heard = jest.fn();
  const stop = onPhoneEvent("keyboard", heard);
  onPhoneEvent("keyboard", heard);
  emit({ type: "keyboard", height: 300 });
  stop();
  emit({ type: "keyboard", height: 0 });
  expect(heard.mock.calls.map(([event]) => event.height)).toEqual([300, 300, 0]);
});
