// Stores texts that aren't secret, without encryption. All functions may reject.
import AsyncStorage from "@react-native-async-storage/async-storage";
import { markHandled } from "../markHandled";

/** Resolves with an empty text as it is. The package's own `getItem` would return null. */
async function read(key: string): Promise<string | null> {
  const [entry] = await AsyncStorage.multiGet([key]);
  return entry?.[1] ?? null;
}

export const get = (key: string): Promise<string | null> => markHandled(read(key));
export const set = (key: string, text: string): Promise<void> => markHandled(AsyncStorage.setItem(key, text));
export const remove = (key: string): Promise<void> => markHandled(AsyncStorage.removeItem(key));
export const keys = (): Promise<readonly string[]> => markHandled(AsyncStorage.getAllKeys());
