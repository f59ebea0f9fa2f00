// Documents that pages bring, and what file names say.
import { stillPresent } from "@/net/stillPresent";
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

/** Shows a file that nobody needs afterwards. Whatever happens, it doesn't stay on the device. */
export async function openOnce(path: string, title?: string): Promise<void> {
  try {
    await openDocument(path, { title, onClose: () => remove(path) });
  } catch (error) {
    remove(path);
    throw error;
  }
}

/** Names look like "<customer>_<number>_<title>.pdf". */
const titleOf = (url: string): string =>
  url
    .slice(url.lastIndexOf("/") + 1)
    .split("_")
    .at(-1) ?? "";

/** Who has left the page meanwhile wants no document over what he sees by then. */
export async function downloadAndOpen(url: string, isWanted = () => true): Promise<void> {
  const to = `${folders().temporary}/${safeName(titleOf(url), "document.pdf")}`;
  try {
    const { path } = await stillPresent(download(url, { to }));
    if (!path) throw new Error("There is no such document");
    if (isWanted()) await openOnce(path);
    else remove(path);
  } catch (error) {
    remove(to);
    throw error;
  }
}
