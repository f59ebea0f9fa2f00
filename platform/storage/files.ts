// Reads, writes and downloads the app's own files. Paths may begin with "file://".
import * as FileSystem from "expo-file-system/legacy";
import { uuid } from "../crypto/uuid";
import { withStallTimeout } from "../http/withStallTimeout";
import { markHandled } from "../markHandled";
import { downloadAsPage } from "../webView/allWebViews";
import { extensionFor, fileAddress, folderOf, plainPath, toCurrentHome } from "./paths";

export { safeName } from "./paths";

/** Paths without "/" at the end. */
export interface Folders {
  /** The system never deletes these files. */
  documents: string;
  /** The customer's files. They are deleted at the sign-out, or earlier by the system. */
  cache: string;
  /** For files that aren't needed later. */
  temporary: string;
}

export interface DownloadOptions {
  /** After a redirect to another host, `Authorization` isn't sent, but all other headers are. */
  headers?: Record<string, string>;
  /** The file to write. By default, a new one in the temporary folder. */
  to?: string;
  /**
   * iOS: the user agent of the web page that links to the file. The download then sends the page's cookies, so that
   * files behind a website's own sign-in load, too. Replaces `headers`. Android's web view downloads files itself.
   */
  asPage?: string;
}

export interface Download {
  status: number;
  /** With names in lower case. */
  headers: Record<string, string>;
  /** Undefined if no file was stored. */
  path?: string;
}

const folder = (address: string | null): string => plainPath(address ?? "").replace(/\/$/, "");

export function folders(): Folders {
  // Packages store their own files next to this folder.
  const cache = `${folder(FileSystem.cacheDirectory)}/customer`;
  return { documents: folder(FileSystem.documentDirectory), cache, temporary: `${cache}/temporary` };
}

const address = (path: string): string => fileAddress(toCurrentHome(plainPath(path), folders().documents));

async function fileExists(path: string): Promise<boolean> {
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
  const names = (await fileExists(path)) ? await FileSystem.readDirectoryAsync(address(path)) : [];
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

/** Downloads into `path`. Afterwards, the file may be incomplete, or hold an error page. */
async function transfer(url: string, path: string, headers: Record<string, string>): Promise<Download> {
  await makeFolderOf(path);
  const options = {
    headers,
    // iOS: background sessions would retry for ever while the server is down.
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
    // This also removes the package's progress listener.
    if (task) markHandled(task.cancelAsync());
  }
}

async function transferAsPage(url: string, path: string, userAgent: string): Promise<Download> {
  await makeFolderOf(path);
  return { status: await downloadAsPage(url, address(path), userAgent), headers: {} };
}

/** Counts how often the customer's files were deleted. */
let clearings = 0;

/**
 * Folders into which packages copy the files that the customer chooses. If the app was killed meanwhile, the copies are
 * still there.
 */
const COPY_FOLDERS = ["DocumentPicker", "ImageManipulator", "ImagePicker"];

async function clear(): Promise<void> {
  clearings += 1;
  const { cache } = folders();
  await Promise.all([cache, ...COPY_FOLDERS.map((name) => `${folderOf(cache)}/${name}`)].map(deleteFile));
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
    // The customer's files were deleted during the download, so this one must go, too.
    await deleteFile(path);
    return reply;
  } finally {
    // If the file was moved, there is nothing to delete.
    await deleteFile(part).catch(() => undefined);
  }
}

/** In bytes. No file of the app needs more. */
const MIN_FREE_BYTES = 20_000_000;

/**
 * Resolves with true if the phone has hardly any space left. Call it after a failure: the system's error messages don't
 * help, because they are in the phone's language.
 */
export const isPhoneFull = (): Promise<boolean> =>
  FileSystem.getFreeDiskStorageAsync().then(
    (free) => free < MIN_FREE_BYTES,
    () => false,
  );

export const exists = (path: string): Promise<boolean> => markHandled(fileExists(path));
/** In bytes. */
export const fileSize = (path: string): Promise<number> => markHandled(sizeOf(path));
/** Resolves with the paths of all files in a folder. There are none if the folder doesn't exist. */
export const filesIn = (path: string): Promise<string[]> => markHandled(list(path));
/** Also resolves if there is no such file. */
export const remove = (path: string): Promise<void> => markHandled(deleteFile(path));
/** Deletes everything in the folder, too. */
export const removeFolder = remove;
/**
 * Deletes all files in the folders `cache` and `temporary`, and the packages' copies of chosen files. Running downloads
 * don't store theirs any more.
 */
export const clearCache = (): Promise<void> => markHandled(clear());
/** Replaces a file that is already at the new path. */
export const move = (from: string, to: string): Promise<void> => markHandled(moveFile(from, to));
export const readBase64 = (path: string): Promise<string> =>
  markHandled(FileSystem.readAsStringAsync(address(path), { encoding: "base64" }));
/** `text` must be ASCII. */
export const fileBeginsWith = (path: string, text: string): Promise<boolean> => markHandled(hasStart(path, text));
export const writeText = (path: string, text: string): Promise<void> => markHandled(write(path, text, "utf8"));
export const writeBase64 = (path: string, base64: string): Promise<void> => markHandled(write(path, base64, "base64"));

/**
 * Downloads a file with a GET request. Resolves with any HTTP status. Rejects if the response is incomplete, or if no
 * data arrives for 15 s, or for a minute with `asPage`. The file only appears when it's complete, so error pages and
 * half pictures leave nothing behind.
 */
export const download = (url: string, options: DownloadOptions = {}): Promise<Download> =>
  markHandled(fetchFile(url, options));

/** Resolves with an address that picture and animation views can load. */
export const getViewableAddress = async (path: string): Promise<string> => address(path);
