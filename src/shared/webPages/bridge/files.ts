// Documents that pages bring, and what file names say.
import { pdfOf } from "@/net/pdfOf";
import { stillOnPage } from "@/net/stillUnlocked";
import { openDocument } from "@/platform/media/documentViewer";
import { download, folders, remove, safeName, writeBase64 } from "@/platform/storage/files";
import { mimetypeMapping } from "./mimetypeMapping";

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

let last = "";

/**
 * Shows a file that nobody needs afterwards, once it's there. It stays until the next one or the sign-out: Android's
 * viewers are apps of their own, and may say that they have closed before they have read it.
 */
export async function openTemporaryFile(file: Promise<string>, title?: string): Promise<void> {
  try {
    const path = await stillOnPage(file);
    if (last && last !== path) remove(last);
    last = path;
    await openDocument(path, { title });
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

export function downloadAndOpen(url: string): Promise<void> {
  const to = `${folders().temporary}/${safeName(titleOf(url), "document.pdf")}`;
  return openTemporaryFile(download(url, { to }).then(pdfOf));
}
