// Writes the saved branch to the phone's secure store, and encrypts every record.
import { retry } from "es-toolkit/function/retry";
import * as secureStore from "@/platform/storage/secureStore";
import { decrypt, encrypt } from "./encryption";

const READ_AGAIN = { retries: 2, delay: 50 };

/** The texts by their keys: `wanted` has the latest ones, `stored` those that are known to be in the secure store. */
const wanted = new Map<string, string>();
const stored = new Map<string, string>();
let lastWork: Promise<unknown> = Promise.resolve();

/** Runs one operation at a time. Otherwise, a slow write could replace a newer one. */
function inOrder<T>(work: () => Promise<T>): Promise<T> {
  const result = lastWork.then(work);
  lastWork = result.catch(() => undefined);
  return result;
}

async function read(key: string): Promise<string | undefined> {
  const record = await secureStore.get(key);
  return record === null ? undefined : decrypt(record);
}

async function write(key: string): Promise<void> {
  const text = wanted.get(key);
  if (text === undefined || text === stored.get(key)) return;
  stored.delete(key);
  await secureStore.set(key, await encrypt(text));
  stored.set(key, text);
}

export const secureStorage = {
  /** Resolves with undefined if the item is missing. Rejects if it can't be read or decrypted. */
  getItem: (key: string): Promise<string | undefined> =>
    inOrder(async () => {
      // Retries, because the caller treats a failed read as "nothing saved", and the next save would then overwrite the
      // customer's data.
      const text = await retry(() => read(key), READ_AGAIN);
      if (text !== undefined) stored.set(key, text);
      return text;
    }),

  /** Resolves when this text or a newer one is stored. */
  setItem(key: string, text: string): Promise<void> {
    wanted.set(key, text);
    return inOrder(() => write(key));
  },

  removeItem(key: string): Promise<void> {
    wanted.delete(key);
    return inOrder(async () => {
      stored.delete(key);
      await secureStore.remove(key);
    });
  },

  getAllKeys: (): Promise<string[]> => secureStore.keys(),

  /** For tests: drops pending writes. */
  forget(): void {
    wanted.clear();
    stored.clear();
  },
};
