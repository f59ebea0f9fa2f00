// The phone's encrypted storage. The package can't list keys, and allows only some characters in them. So keys are
// encoded, and one item lists them all.
import * as SecureStore from "expo-secure-store";
import { markHandled } from "../markHandled";
import { encodeKey, INDEX_KEY } from "./secureStoreKeys";
import { secureStoreOptions } from "./secureStoreOptions";

const options: SecureStore.SecureStoreOptions = {
  keychainService: secureStoreOptions.keychainService,
  // The system may start the app while the phone is locked. If the app couldn't read its items then, it would overwrite
  // them.
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
};

let index: ReadonlySet<string> | undefined;
let last: Promise<unknown> = Promise.resolve();

/** Runs steps one after the other. If two new items were stored at once, the index could miss one of them. */
function inTurn<T>(step: () => Promise<T>): Promise<T> {
  const result = last.then(step, step);
  last = result.catch(() => undefined);
  return markHandled(result);
}

async function readIndex(): Promise<ReadonlySet<string>> {
  if (!index) {
    const text = await SecureStore.getItemAsync(INDEX_KEY, options);
    index = new Set(text ? (JSON.parse(text) as string[]) : []);
  }
  return index;
}

async function writeIndex(next: ReadonlySet<string>): Promise<void> {
  await SecureStore.setItemAsync(INDEX_KEY, JSON.stringify([...next]), options);
  index = next;
}

/** Resolves with null only if there is no such item. Rejects if it can't be read. */
export const get = (key: string): Promise<string | null> =>
  inTurn(() => SecureStore.getItemAsync(encodeKey(key), options));

export const set = (key: string, text: string): Promise<void> =>
  inTurn(async () => {
    const known = await readIndex();
    if (!known.has(key)) await writeIndex(new Set([...known, key]));
    await SecureStore.setItemAsync(encodeKey(key), text, options);
  });

export const remove = (key: string): Promise<void> =>
  inTurn(async () => {
    await SecureStore.deleteItemAsync(encodeKey(key), options);
    const known = await readIndex();
    if (known.has(key)) await writeIndex(new Set([...known].filter((other) => other !== key)));
  });

export const keys = (): Promise<string[]> => inTurn(async () => [...(await readIndex())]);
