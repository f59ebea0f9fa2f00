/*
 * Runs the simulator through its own functions and reads the effects back: answers through `os`
 * and `windowSize`, failures and recorded calls through `recordCall` and `calls`, events through a
 * mock listener.
 */
import { runInNewContext } from "node:vm";
import { os, windowSize } from "./device/os";
import { calls, emit, onPhoneEvent, recordCall, resetPhone, simulate } from "./simulator";

test("simulated answers are laid over the defaults, even if they come from another window", () => {
  // An object from another context has another `Object.prototype`. If it didn't count as a plain
  // object, it would replace the default window whole, and `height` would be missing.
  simulate(runInNewContext("({ device: { os: 'android', window: { width: 320 } } })"));
  expect(os()).toBe("android");
  expect(windowSize()).toEqual({ width: 320, height: window.innerHeight });
});

test("a simulated failure happens once", () => {
  simulate({ fail: { files: "disk full" } });
  expect(() => recordCall("clipboard", "copyText")).not.toThrow();
  expect(() => recordCall("files", "remove", "/a")).toThrow("disk full");
  expect(() => recordCall("files", "remove", "/b")).not.toThrow();
  // "/a" is listed although it failed, because a call is recorded before the failure is thrown.
  expect(calls("files").map((call) => call.args)).toEqual([["/a"], ["/b"]]);
  resetPhone();
  expect(calls()).toEqual([]);
});

test("a listener can be added twice, and each subscription ends alone", () => {
  const listener = jest.fn();
  const stop = onPhoneEvent("keyboard", listener);
  onPhoneEvent("keyboard", listener);
  emit({ type: "keyboard", height: 300 });
  stop();
  emit({ type: "keyboard", height: 0 });
  expect(listener.mock.calls.map(([event]) => event.height)).toEqual([300, 300, 0]);
});
