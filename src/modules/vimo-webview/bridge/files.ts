// Documents that pages bring, and what file names say.
import { stillHere } from "@/net/stillPresent";
import { openDocument } from "@/platform/documentViewer";
import { download, folders, remove, safeName, writeBase64 } from "@/platform/files";
import { mimetypeMapping } from "@/src/utils/mimetypeMapping";

/** As it is written. Nothing for a name without a dot. */
export const getFileExt = (fileName: string): string | undefined => /\.([^.]*)$/s.exec(fileName)?.[1];

export const getMimetype = (fileName: string): string | undefined => mimetypeMapping.get(getFileExt(fileName) ?? "");

/** Keeps the content of a data address. Gives the new file's path. */
export async function writeToCache(dataText: string, ext: string): Promise<string> {
  const mark = "base64,";
  const start = dataText.indexOf(mark);
  if (start < 0) throw new Error("The text holds no Base64 content");
  if (ext.includes("/")) throw new Error(`Not a file extension: ${ext}`);
  const path = `${folders().cache}/${Date.now()}.${ext}`;
  await writeBase64(path, dataText.slice(start + mark.length));
  return path;
}

/** Shows a file that nobody needs afterwards, once it's there. Whatever happens, it doesn't stay on the device. */
export async function openOnce(file: Promise<string>, title?: string): Promise<void> {
  try {
    const path = await stillHere(file);
    await openDocument(path, { title, onClose: () => remove(path) });
  } catch (error) {
    file.then(remove, () => undefined);
    throw error;
  }
}

/** Names look like "<customer>_<number>_<title>.pdf". */
const titleOf = (url: string): string =>
  url
    .slice(url.lastIndexOf("/") + 1)
    .split("_")
    .at(-1) ?? "";

async function load(url: string): Promise<string> {
  const { path } = await download(url, { to: `${folders().temporary}/${safeName(titleOf(url), "document.pdf")}` });
  if (!path) throw new Error("There is no such document");
  return path;
}

export const downloadAndOpen = (url: string): Promise<void> => openOnce(load(url));
