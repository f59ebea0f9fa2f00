import { beginsWith, type Download, remove } from "@/platform/files";

/**
 * The file of a reply. Rejects when there is none, or no PDF in it: a hotel's network sends its own sign-in page, and a
 * service that can't find a document may say so on a page, too. Both call that a success.
 */
export async function pdfOf({ path, ...reply }: Download): Promise<string> {
  if (!path) throw reply;
  if (await beginsWith(path, "%PDF")) return path;
  remove(path);
  throw new Error("The document is missing: something else came instead");
}
