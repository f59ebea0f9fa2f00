// Browser: stores the app's files in the browser's database (see `virtualDisk.ts`).
import { fromBase64, toBase64 } from "../crypto/base64";
import { uuid } from "../crypto/uuid";
import { send } from "../http/http.web";
import { headersOf } from "../http/httpReply";
import { withStallTimeout } from "../http/withStallTimeout";
import { markHandled } from "../markHandled";
import { onReset, recordCall } from "../simulator";
import type { Download, DownloadOptions, Folders } from "./files";
import { extensionFor, plainPath } from "./paths";
import { disk } from "./virtualDisk";

export { safeName } from "./paths";

/** The object URLs by path. Views on the page can load a file from its URL. */
const addresses = new Map<string, string>();

onReset(() => {
  addresses.clear();
  markHandled(disk.clear());
});

/**
 * `temporary` lies inside `cache`, so `clear` gets both by erasing one folder.
 */
export const folders = (): Folders => ({ documents: "/documents", cache: "/cache", temporary: "/cache/temporary" });

const TYPES: Record<string, string> = {
  ".pdf": "application/pdf",
  ".json": "application/json",
  ".jpg": "image/jpeg",
  ".jpeg": "image/jpeg",
  ".png": "image/png",
  ".gif": "image/gif",
  ".svg": "image/svg+xml",
};

/** Only looks at the extension. If a server sends a web page as a picture, it must not open as a page. */
function typeOf(path: string): string {
  // Dots in folder names don't count: "/a.b/c" has the extension "", and so becomes
  // "application/octet-stream". "/a/B.PDF" gives ".pdf".
  const extension = /\.[^./]*$/.exec(path)?.[0].toLowerCase() ?? "";
  return Object.hasOwn(TYPES, extension) ? (TYPES[extension] ?? "") : "application/octet-stream";
}

function forgetAddress(path: string): void {
  const address = addresses.get(path);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(path);
}

async function read(path: string): Promise<Blob> {
  const file = await disk.read(plainPath(path));
  if (!file) throw new Error(`There is no file ${path}`);
  return file;
}

/**
 * The old URL is dropped only after the disk has taken the new content. The next `addressOf` then
 * makes a URL for that content.
 */
async function write(path: string, content: BlobPart): Promise<void> {
  const plain = plainPath(path);
  await disk.write(plain, new Blob([content], { type: typeOf(plain) }));
  forgetAddress(plain);
}

async function erase(path: string): Promise<void> {
  await disk.remove(plainPath(path));
  forgetAddress(plainPath(path));
}

async function eraseFolder(path: string): Promise<void> {
  // With the slash at the end, "/cache/" doesn't match a neighbour such as "/cache2/a.png".
  const folder = `${plainPath(path)}/`;
  for (const known of [...addresses.keys()]) if (known.startsWith(folder)) forgetAddress(known);
  await disk.removeFolder(folder);
}

async function moveFile(from: string, to: string): Promise<void> {
  await write(to, await read(from));
  if (plainPath(from) !== plainPath(to)) await erase(from);
}

/**
 * Reports each piece through `onData`, which keeps a slow but steady transfer from counting as
 * stalled. A response without a body gives an empty Blob. If a read rejects, the pieces so far are
 * dropped with the error.
 */
async function readPieces(response: Response, onData: () => void): Promise<Blob> {
  const pieces: BlobPart[] = [];
  const reader = response.body?.getReader();
  for (let piece = await reader?.read(); piece?.value; piece = await reader?.read()) {
    onData();
    pieces.push(piece.value);
  }
  return new Blob(pieces);
}

async function transfer(url: string, headers: DownloadOptions["headers"]) {
  const end = new AbortController();
  try {
    return await withStallTimeout(async (onData) => {
      const response = await send(url, { headers, signal: end.signal });
      return { response, content: await readPieces(response, onData) };
    });
  } finally {
    // Ends a request that is still running when the time limit rejects. After a success the body
    // has been read to its end, so this changes nothing.
    end.abort();
  }
}

let clearings = 0;

async function clear(): Promise<void> {
  // Raised before the erasing starts, so that a download that ends during it notices, too.
  clearings += 1;
  await eraseFolder(folders().cache);
}

/**
 * Holds the whole content in memory before it writes, so an error status or a broken transfer
 * leaves an older file at `to` untouched. `asPage` has no effect here.
 */
async function fetchFile(url: string, { headers, to }: DownloadOptions): Promise<Download> {
  const before = clearings;
  const { response, content } = await transfer(url, headers);
  const reply = { status: response.status, headers: headersOf(response) };
  if (reply.status >= 400) return reply;
  const path = to ?? `${folders().temporary}/${uuid()}${extensionFor(url, reply.headers)}`;
  await write(path, content);
  // Compared after the write, because the files may also be cleared while it runs. If `before` was
  // 0 and `clear` ran once, 1 differs from 0: the new file is erased, and the reply has no `path`.
  if (clearings === before) return { ...reply, path };
  await erase(path);
  return reply;
}

/**
 * Reads the file even if its URL is known, so a missing file rejects. Nothing is awaited between
 * the lookup and `set`, so two calls at once get the same URL.
 */
async function addressOf(path: string): Promise<string> {
  const plain = plainPath(path);
  const file = await read(plain);
  // Unit tests have no object URLs.
  const address = addresses.get(plain) ?? URL.createObjectURL?.(file) ?? plain;
  addresses.set(plain, address);
  return address;
}

/**
 * `recordCall` throws for a simulated failure. Inside the async function this becomes a rejection,
 * as callers expect from a file function, and `step` doesn't run.
 */
function run<T>(name: string, args: unknown[], step: () => Promise<T>): Promise<T> {
  const noted = async () => {
    recordCall("files", name, ...args);
    return step();
  };
  return markHandled(noted());
}

/**
 * Asks the disk itself, because `read` rejects if there is no file.
 */
export const exists = (path: string): Promise<boolean> =>
  run("exists", [path], async () => (await disk.read(plainPath(path))) !== undefined);
export const fileSize = (path: string): Promise<number> => run("fileSize", [path], async () => (await read(path)).size);
export const remove = (path: string): Promise<void> => run("remove", [path], () => erase(path));
export const removeFolder = (path: string): Promise<void> => run("removeFolder", [path], () => eraseFolder(path));
export const clearCache = (): Promise<void> => run("clearCache", [], clear);
export const move = (from: string, to: string): Promise<void> => run("move", [from, to], () => moveFile(from, to));
export const readBase64 = (path: string): Promise<string> =>
  run("readBase64", [path], async () => toBase64(new Uint8Array(await (await read(path)).arrayBuffer())));
/**
 * `slice` counts bytes, but `text.length` counts characters. They agree for "%PDF" with four of
 * each, but not for "é", which has two bytes.
 */
export const fileBeginsWith = (path: string, text: string): Promise<boolean> =>
  run("fileBeginsWith", [path, text], async () => (await (await read(path)).slice(0, text.length).text()) === text);
/**
 * Only the path is recorded, so `calls` doesn't show the text.
 */
export const writeText = (path: string, text: string): Promise<void> =>
  run("writeText", [path], () => write(path, text));
export const writeBase64 = (path: string, base64: string): Promise<void> =>
  run("writeBase64", [path], async () => write(path, fromBase64(base64)));
export const download = (url: string, options: DownloadOptions = {}): Promise<Download> =>
  run("download", [url, options], () => fetchFile(url, options));
export const getViewableAddress = (path: string): Promise<string> => run("viewable", [path], () => addressOf(path));
