// Downloads remote pictures and animations once, and then uses the copies on the phone. A stored list of the copies
// makes sure that the sign-out deletes all of them.
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { os } from "@/platform/device/os";
import { download, exists, folders, remove } from "@/platform/storage/files";
import { get, remove as removeEntry, set } from "@/platform/storage/plainStore";

const RECORD = "cache-images";
const EXTENSIONS = [".jpg", ".png", ".svg", ".gif", ".json"];

function locationOf(url: string): string {
  const name = bytesToHex(sha256(utf8ToBytes(url))).slice(0, 32);
  const extension = EXTENSIONS.find((part) => url.includes(part)) ?? "";
  return `${os() === "android" ? "file://" : ""}${folders().cache}/${name}${extension}`;
}

const readRecord = async (): Promise<string[]> => JSON.parse((await get(RECORD)) ?? "[]");

let lastChange: Promise<unknown> = Promise.resolve();

/** Runs changes of the list one after the other. If two ran at once, one would be lost. */
function queueChange(change: () => Promise<void>): Promise<void> {
  const turn = lastChange.then(change);
  lastChange = turn.catch(() => {});
  return turn;
}

const addToRecord = (location: string) =>
  queueChange(async () => set(RECORD, JSON.stringify([...(await readRecord()), location])));

/** Deletes all copies. Never rejects, since the sign-out has to continue. */
export const clearCachedImages = (): Promise<void> =>
  queueChange(async () => {
    await Promise.allSettled((await readRecord()).map(remove));
    await removeEntry(RECORD);
  }).catch(() => {});

/** Some networks, such as those of hotels, answer any request with their own sign-in page. */
const isPage = (headers: Record<string, string>) => headers["content-type"]?.includes("html");

async function load(url: string, location: string): Promise<string | null> {
  if (await exists(location)) return location;
  const { path, headers } = await download(url, { to: location });
  if (!path) return null;
  if (isPage(headers)) {
    await remove(location);
    return null;
  }
  // The picture can be shown even if it couldn't be added to the list.
  await addToRecord(location).catch(() => {});
  return location;
}

const running = new Map<string, Promise<string | null>>();

/** Resolves with the path of the copy, or with null if the file can't be loaded. */
export function getCacheImage(url: string): Promise<string | null> {
  const location = locationOf(url);
  const current = running.get(location);
  if (current) return current;
  const copy = load(url, location)
    .catch(() => null)
    .finally(() => running.delete(location));
  running.set(location, copy);
  return copy;
}
