import { markHandled } from "../markHandled";
import { onPhoneEvent, recordCall } from "../simulator";
import { readStored, removeStored, writeStored } from "../storage/storedSettings";

declare module "../simulator" {
  interface PhoneEvents {
    /** The customer changes a setting in the system's settings. */
    setting: { key: string; value: string | number };
  }
}

onPhoneEvent("setting", ({ key, value }) => {
  writeStored(key, value);
});

async function run<T>(name: string, args: unknown[], step: () => Promise<T>): Promise<T> {
  recordCall("nativeSettings", name, ...args);
  return step();
}

export const getSetting = (key: string): Promise<string | number> =>
  markHandled(run("getSetting", [key], () => readStored(key)));
export const setSetting = (key: string, value: string | number): Promise<void> =>
  markHandled(run("setSetting", [key, value], () => writeStored(key, value)));
export const removeSetting = (key: string): Promise<void> =>
  markHandled(run("removeSetting", [key], () => removeStored(key)));
