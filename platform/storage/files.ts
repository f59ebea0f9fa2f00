// The app's own files. Paths are taken with and without "file://".
import * as FileSystem from "expo-file-system/legacy";
import { uuid } from "../crypto/uuid";
import { withStallTimeout } from "../http/withStallTimeout";
import { markHandled } from "../markHandled";
import { downloadAsPage } from "../webView/webViews";
import { extensionFor, fileAddress, folderOf, movedHome, plainPath } from "./paths";

export { safeName } from "./paths";

/** Without "/" at the end. */
export interface Folders {
  /** The system never tidies up here. */
  documents: string;
  /** The customer's, until he signs out. The system may empty it earlier. */
  cache: string;
  /** For files that nobody looks for later. */
  temporary: string;
}

export interface DownloadOptions {
  /** A redirect to another host drops `Authorization` and takes every other header along. */
  headers?: Record<string, string>;
  /** The file to write. Without it, a new one in the temporary folder. */
  to?: string;
  /**
   * The user agent of a web page that leads to the file: its cookies go along, so that it also comes from behind a
   * portal's own sign-in. In place of `headers`, and on iPhones only, since Android's web view saves files itself.
   */
  asPage?: string;
}

export interface Download {
  status: number;
  /** Names in lower case. */
  headers: Record<string, string>;
  /** Absent when nothing was kept. */
  path?: string;
}

const folder = (address: string | null): string => plainPath(address ?? "").replace(/\/$/, "");

export function folders(): Folders {
  // Packages keep files of their own beside it.
  const cache = `${folder(FileSystem.cacheDirectory)}/customer`;
  return { documents: folder(FileSystem.documentDirectory), cache, temporary: `${cache}/temporary` };
}

const address = (path: string): string => fileAddress(movedHome(plainPath(path), folders().documents));

async function isThere(path: string): Promise<boolean> {
  return (await FileSystem.getInfoAsync(address(path))).exists;
}

async function sizeOf(path: string): Promise<number> {
  const info = await FileSystem.getInfoAsync(address(path));
  if (!info.exists) throw new Error(`There is no file ${path}`);
  return info.size;
}

async function hasStart(path: string, text: string): Promise<boolean> {
  const part = { encoding: "base64", position: 0, length: text.length } as const;
  return (await FileSystem.readAsStringAsync(address(path), part)) === btoa(text);
}

async function list(path: string): Promise<string[]> {
  const names = (await isThere(path)) ? await FileSystem.readDirectoryAsync(address(path)) : [];
  return names.map((name) => `${path}/${name}`);
}

const makeFolderOf = (path: string): Promise<void> =>
  FileSystem.makeDirectoryAsync(folderOf(address(path)), { intermediates: true });

async function moveFile(from: string, to: string): Promise<void> {
  await makeFolderOf(to);
  await FileSystem.moveAsync({ from: address(from), to: address(to) });
}

async function write(path: string, text: string, encoding: "utf8" | "base64"): Promise<void> {
  await makeFolderOf(path);
  await FileSystem.writeAsStringAsync(address(path), text, { encoding });
}

const deleteFile = (path: string): Promise<void> => FileSystem.deleteAsync(address(path), { idempotent: true });

/** Into `path`, which may hold half a file or an error page afterwards. */
async function transfer(url: string, path: string, headers: Record<string, string>): Promise<Download> {
  await makeFolderOf(path);
  const options = {
    headers,
    // Background sessions of iOS try for ever when the server is down.
    sessionType: FileSystem.FileSystemSessionType.FOREGROUND,
  };
  let task: FileSystem.DownloadResumable | undefined;
  try {
    const result = await withStallTimeout((onData) => {
      // Not `downloadAsync`: on Android it never settles when the connection breaks off.
      task = FileSystem.createDownloadResumable(url, address(path), options, onData);
      return task.downloadAsync();
    });
    if (!result) throw new Error("The download was cancelled");
    const names = Object.entries(result.headers).map(([name, value]) => [name.toLowerCase(), String(value)]);
    return { status: result.status, headers: Object.fromEntries(names) };
  } finally {
    // Ends the package's listener for progress, too.
    if (task) markHandled(task.cancelAsync());
  }
}

async function transferAsPage(url: string, path: string, userAgent: string): Promise<Download> {
  await makeFolderOf(path);
  return { status: await downloadAsPage(url, address(path), userAgent), headers: {} };
}

/** How often the customer's files have gone. */
let clearings = 0;

/** Packages copy there what the customer chooses. The copies of an app that was ended meanwhile would stay. */
const COPIES = ["DocumentPicker", "ImageManipulator", "ImagePicker"];

async function clear(): Promise<void> {
  clearings += 1;
  const { cache } = folders();
  await Promise.all([cache, ...COPIES.map((name) => `${folderOf(cache)}/${name}`)].map(deleteFile));
}

async function fetchFile(url: string, { headers = {}, to, asPage }: DownloadOptions): Promise<Download> {
  const before = clearings;
  const part = `${to ? folderOf(plainPath(to)) : folders().temporary}/${uuid()}.part`;
  try {
    const reply = await (asPage ? transferAsPage(url, part, asPage) : transfer(url, part, headers));
    if (reply.status >= 400) return reply;
    const path = to ?? `${folders().temporary}/${uuid()}${extensionFor(url, reply.headers)}`;
    await moveFile(part, path);
    if (clearings === before) return { ...reply, path };
    // It was for a customer who has gone.
    await deleteFile(path);
    return reply;
  } finally {
    // After a move there is nothing left to delete.
    await deleteFile(part).catch(() => undefined);
  }
}

/** More than any file of ours needs, in bytes. */
const ENOUGH = 20_000_000;

/** After a failure: the phone's own messages are in its language. */
export const isPhoneFull = (): Promise<boolean> =>
  FileSystem.getFreeDiskStorageAsync().then(
    (free) => free < ENOUGH,
    () => false,
  );

export const exists = (path: string): Promise<boolean> => markHandled(isThere(path));
/** In bytes. */
export const size = (path: string): Promise<number> => markHandled(sizeOf(path));
/** Their paths. None when the folder isn't there. */
export const filesIn = (path: string): Promise<string[]> => markHandled(list(path));
/** A file that isn't there counts as removed. */
export const remove = (path: string): Promise<void> => markHandled(deleteFile(path));
/** With all that lies in it. */
export const removeFolder = remove;
/** Removes every file in the folders `cache` and `temporary`. Downloads that are under way leave none either. */
export const clearCache = (): Promise<void> => markHandled(clear());
/** Replaces a file at the new place. */
export const move = (from: string, to: string): Promise<void> => markHandled(moveFile(from, to));
export const readBase64 = (path: string): Promise<string> =>
  markHandled(FileSystem.readAsStringAsync(address(path), { encoding: "base64" }));
/** `text` in plain letters. */
export const beginsWith = (path: string, text: string): Promise<boolean> => markHandled(hasStart(path, text));
export const writeText = (path: string, text: string): Promise<void> => markHandled(write(path, text, "utf8"));
export const writeBase64 = (path: string, base64: string): Promise<void> => markHandled(write(path, base64, "base64"));

/**
 * A GET into a file. Rejects only without a complete reply, never for a status: also when nothing comes for 15 s.
 * The file appears when it is whole: an error page or half a picture leaves nothing behind.
 */
export const download = (url: string, options: DownloadOptions = {}): Promise<Download> =>
  markHandled(fetchFile(url, options));

/** An address that the picture view and the animation player can draw. */
export const viewable = async (path: string): Promise<string> => address(path);
