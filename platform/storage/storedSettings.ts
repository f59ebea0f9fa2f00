// Stores the settings of `nativeSettings.ts` on Android and in the browser, where the system has no place for them.
import * as plainStore from "./plainStore";

const storedKey = (key: string): string => `phone/settings/${key}`;

export async function readStored(key: string): Promise<string | number> {
  const text = await plainStore.get(storedKey(key));
  if (text === null) throw new Error(`There is no setting "${key}"`);
  return JSON.parse(text) as string | number;
}

export const writeStored = (key: string, value: string | number): Promise<void> =>
  plainStore.set(storedKey(key), JSON.stringify(value));

export const removeStored = (key: string): Promise<void> => plainStore.remove(storedKey(key));
