// Reads and writes small settings outside the app's state. iOS: the customer finds one of them, "Reset app data", in
// the system's settings.
import { Platform, Settings } from "react-native";
import { markHandled } from "../markHandled";
import { readStored, removeStored, writeStored } from "../storage/storedSettings";

const isIos = Platform.OS === "ios";

async function read(key: string): Promise<string | number> {
  if (!isIos) return readStored(key);
  const value: unknown = Settings.get(key);
  if (typeof value === "string" || typeof value === "number") return value;
  throw new Error(`There is no setting "${key}"`);
}

async function write(key: string, value: string | number): Promise<void> {
  if (isIos) Settings.set({ [key]: value });
  else await writeStored(key, value);
}

async function erase(key: string): Promise<void> {
  if (isIos) Settings.set({ [key]: null });
  else await removeStored(key);
}

/** Rejects if the setting doesn't exist. */
export const getSetting = (key: string): Promise<string | number> => markHandled(read(key));
export const setSetting = (key: string, value: string | number): Promise<void> => markHandled(write(key, value));
export const removeSetting = (key: string): Promise<void> => markHandled(erase(key));
