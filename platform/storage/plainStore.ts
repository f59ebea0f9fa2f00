// Readable storage for what isn't secret. Everything here may reject.
import AsyncStorage from "@react-native-async-storage/async-storage";
import { markHandled } from "../markHandled";

/** The package's own `getItem` takes an empty text for none. */
async function read(key: string): Promise<string | null> {
  const [entry] = await AsyncStorage.multiGet([key]);
  return entry?.[1] ?? null;
}

export const get = (key: string): Promise<string | null> => markHandled(read(key));
export const set = (key: string, text: string): Promise<void> => markHandled(AsyncStorage.setItem(key, text));
export const remove = (key: string): Promise<void> => markHandled(AsyncStorage.removeItem(key));
export const keys = (): Promise<readonly string[]> => markHandled(AsyncStorage.getAllKeys());
