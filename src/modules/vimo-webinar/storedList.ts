// Stores the list of webinars on the phone. It belongs to the customer who is signed in.
import { isRecent } from "@/platform/isRecent";
import { get, remove, set } from "@/platform/storage/plainStore";
import type { WebinarList } from "@/src/shared/services/webinarTypes";

const KEY = "webinarList";

interface StoredList {
  data?: WebinarList;
  cachedAt?: number;
}

/** Resolves with undefined if there is no list, or if it's older than `seconds`. */
export async function readStoredList(seconds: number): Promise<WebinarList | undefined> {
  try {
    const { data, cachedAt } = Object(JSON.parse((await get(KEY)) ?? "")) as StoredList;
    return data && cachedAt && isRecent(cachedAt, seconds * 1000) ? data : undefined;
  } catch {
    return undefined;
  }
}

/** Ignores failures, since the caller already has the list. */
export const storeList = (data: WebinarList): Promise<void> =>
  set(KEY, JSON.stringify({ data, cachedAt: Date.now() })).catch(() => undefined);

export const deleteStoredList = (): Promise<void> => remove(KEY).catch(() => undefined);
