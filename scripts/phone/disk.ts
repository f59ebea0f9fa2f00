// The simulated phone's files, in memory. As on real phones, writing fails if the folder doesn't exist.
const isIos = process.env.EXPO_OS === "ios";

const HOME = isIos
  ? "file:///var/mobile/Containers/Data/Application/0A1B2C3D-0000-4000-8000-00000000000F"
  : "file:///data/user/0/hk.jov.vimo";
const DOCUMENTS = `${HOME}/${isIos ? "Documents" : "files"}`;
const CACHE = `${HOME}/${isIos ? "Library/Caches" : "cache"}`;

const files = new Map<string, string>();
const folders = new Set<string>();

export function emptyDisk(): void {
  files.clear();
  folders.clear();
  folders.add(DOCUMENTS).add(CACHE);
}

/** Returns the texts of all files, by address. */
export const filesOnDisk = (): Record<string, string> => Object.fromEntries(files);

const folderOf = (address: string): string => address.slice(0, address.lastIndexOf("/"));

export function writeFile(address: string, text: string): void {
  if (!folders.has(folderOf(address))) throw new Error(`There is no folder for ${address}`);
  files.set(address, text);
}

function readFile(address: string): string {
  const text = files.get(address);
  if (text === undefined) throw new Error(`There is no file ${address}`);
  return text;
}

function makeFolder(address: string): void {
  if (folders.has(address)) return;
  if (!address.startsWith("file:///")) throw new Error(`${address} is no address of a file`);
  makeFolder(folderOf(address));
  folders.add(address);
}

function remove(address: string): void {
  for (const entries of [files, folders]) {
    for (const entry of entries.keys()) if (`${entry}/`.startsWith(`${address}/`)) entries.delete(entry);
  }
}

interface Encoding {
  encoding?: string;
}
interface Part {
  position?: number;
  length?: number;
}

export const fileSystem = {
  documentDirectory: `${DOCUMENTS}/`,
  cacheDirectory: `${CACHE}/`,
  getInfoAsync: async (address: string) => ({
    exists: files.has(address) || folders.has(address),
    size: files.get(address)?.length ?? 0,
  }),
  getFreeDiskStorageAsync: async () => 10e9,
  readDirectoryAsync: async (address: string) =>
    [...files.keys()].filter((file) => folderOf(file) === address).map((file) => file.slice(address.length + 1)),
  makeDirectoryAsync: async (address: string) => makeFolder(address),
  writeAsStringAsync: async (address: string, text: string, { encoding }: Encoding) =>
    writeFile(address, encoding === "base64" ? atob(text) : text),
  async readAsStringAsync(address: string, { encoding, position, length }: Encoding & Part) {
    const content = readFile(address);
    if (encoding !== "base64") return content;
    // `position` and `length` only work together.
    return btoa(position === undefined || length === undefined ? content : content.slice(position, position + length));
  },
  deleteAsync: async (address: string) => remove(address),
  moveAsync: async ({ from, to }: { from: string; to: string }) => {
    writeFile(to, readFile(from));
    files.delete(from);
  },
};
