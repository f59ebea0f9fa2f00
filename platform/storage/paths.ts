// Rules for paths and file names that phones and the browser share.

/** Removes "file://" and decodes the rest, because such an address has its special characters encoded. */
export function plainPath(path: string): string {
  if (!path.startsWith("file://")) return path;
  const address = path.slice("file://".length);
  try {
    return decodeURIComponent(address);
  } catch {
    return address;
  }
}

export const fileAddress = (path: string): string =>
  `file://${plainPath(path).split("/").map(encodeURIComponent).join("/")}`;

export const folderOf = (path: string): string => path.slice(0, path.lastIndexOf("/"));

const IOS_HOME = /^.*?\/Application\/[0-9A-F-]{36}(?=\/)/i;

/** iOS moves the app's folder at every update. Returns the present path for one that was stored before an update. */
export function toCurrentHome(path: string, documents: string): string {
  const home = IOS_HOME.exec(documents)?.[0];
  return home ? path.replace(IOS_HOME, () => home) : path;
}

const MAX_NAME_LENGTH = 60;

/**
 * Makes a file name from a name that a response, a link or a page contains. The result can't lead into another folder.
 */
export function safeName(name: string, fallback: string): string {
  const last = name.split(/[/\\]/).at(-1) ?? "";
  // "%", "?" and "#" have a special meaning in addresses. With "'", "!" or "~" in the name, Android doesn't recognise
  // the extension, and finds no viewer.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: these are the ones to be replaced
  const cleaned = last.replace(/[\u0000-\u001f\u007f%?#:*"<>|'!~]/g, "_").trim();
  if (cleaned === "" || cleaned === "." || cleaned === "..") return fallback;
  // Keeps the end, which has the extension. Systems limit the bytes, and a Chinese character has three.
  return [...cleaned].slice(-MAX_NAME_LENGTH).join("");
}

const EXTENSIONS: Record<string, string> = {
  "application/pdf": ".pdf",
  "application/json": ".json",
  "text/csv": ".csv",
  "text/calendar": ".ics",
  "image/jpeg": ".jpg",
  "image/png": ".png",
  "image/gif": ".gif",
  "image/svg+xml": ".svg",
  "image/tiff": ".tif",
  "application/msword": ".doc",
  "application/vnd.openxmlformats-officedocument.wordprocessingml.document": ".docx",
  "application/vnd.ms-excel": ".xls",
  "application/vnd.openxmlformats-officedocument.spreadsheetml.sheet": ".xlsx",
};

/** Returns the extension for a download that has no name of its own. Viewers recognise documents by their extension. */
export function extensionFor(url: string, headers: Record<string, string>): string {
  const type = headers["content-type"]?.split(";")[0]?.trim().toLowerCase() ?? "";
  if (Object.hasOwn(EXTENSIONS, type)) return EXTENSIONS[type] ?? "";
  const named = /filename="?([^";]+)/i.exec(headers["content-disposition"] ?? "")?.[1] ?? headers.filename;
  const name = named ?? url.split(/[?#]/)[0] ?? "";
  return /\.[a-z0-9]{1,5}$/i.exec(name.trim())?.[0].toLowerCase() ?? "";
}
