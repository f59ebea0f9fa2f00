// Opens documents from web pages, and reads extensions and MIME types from file names.
import { ensurePdf } from "@/net/ensurePdf";
import { stillOnPage } from "@/net/stillUnlocked";
import { openDocument } from "@/platform/media/documentViewer";
import { download, folders, remove, safeName, writeBase64 } from "@/platform/storage/files";
import { mimetypeMapping } from "./mimetypeMapping";

/** Returns the extension, in upper or lower case as in the name. Returns undefined for a name without a dot. */
export const getFileExt = (fileName: string): string | undefined => /\.([^.]*)$/s.exec(fileName)?.[1];

export const getMimetype = (fileName: string): string | undefined => mimetypeMapping.get(getFileExt(fileName) ?? "");

/** Writes the content of a data URL to a new file, and resolves with its path. */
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
 * Opens a file in the document viewer, once it's there. Deletes it when the next one opens, or at the sign-out, but not
 * when the viewer closes: Android's viewers are other apps, which may report the close before they have read the file.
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

/** File names look like "<customer>_<number>_<title>.pdf". */
const titleOf = (url: string): string =>
  url
    .slice(url.lastIndexOf("/") + 1)
    .split("_")
    .at(-1) ?? "";

export function downloadAndOpen(url: string): Promise<void> {
  const to = `${folders().temporary}/${safeName(titleOf(url), "document.pdf")}`;
  return openTemporaryFile(download(url, { to }).then(ensurePdf));
}
