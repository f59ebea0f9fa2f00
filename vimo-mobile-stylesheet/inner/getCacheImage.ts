// Pictures and animations of other servers are loaded once and then drawn from the phone's own copy, until the
// customer signs out. A list of the copies is kept, so that nothing is left behind.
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

/** One change of the record after the other: each reads what the one before it wrote. */
function inTurn(change: () => Promise<void>): Promise<void> {
  const turn = lastChange.then(change);
  lastChange = turn.catch(() => {});
  return turn;
}

const addToRecord = (location: string) =>
  inTurn(async () => set(RECORD, JSON.stringify([...(await readRecord()), location])));

/** Removes all copies. Signing out goes on with or without it, so it never fails. */
export const clearCachedImages = (): Promise<void> =>
  inTurn(async () => {
    await Promise.allSettled((await readRecord()).map(remove));
    await removeEntry(RECORD);
  }).catch(() => {});

/** Networks that want a sign-in first answer any address with a page of theirs. */
const isPage = (headers: Record<string, string>) => headers["content-type"]?.includes("html");

async function load(url: string, location: string): Promise<string | null> {
  if (await exists(location)) return location;
  const { path, headers } = await download(url, { to: location });
  if (!path) return null;
  if (isPage(headers)) {
    await remove(location);
    return null;
  }
  // The picture is there and shows, listed or not.
  await addToRecord(location).catch(() => {});
  return location;
}

const running = new Map<string, Promise<string | null>>();

/** Where the copy lies. Null when there is none to be had. */
export function getCacheImage(url: string): Promise<string | null> {
  const location = locationOf(url);
  const current = running.get(location);
  if (current) return current;
  const transfer = load(url, location)
    .catch(() => null)
    .finally(() => running.delete(location));
  running.set(location, transfer);
  return transfer;
}
