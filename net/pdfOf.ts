import { beginsWith, type Download, folders, move, remove, safeName } from "@/platform/storage/files";
import { decode } from "./webAddress";

/** What the server calls it. Only this form of a name may hold Chinese, and viewers show it to the customer. */
const nameIn = (headers: Download["headers"]): string | undefined =>
  /filename\*=UTF-8''([^;]+)/i.exec(headers["content-disposition"] ?? "")?.[1];

/**
 * The file of a reply. Rejects when there is none, or no PDF in it: a hotel's network sends its own sign-in page, and a
 * service that can't find a document may say so on a page, too. Both call that a success.
 */
export async function pdfOf({ path, ...reply }: Download): Promise<string> {
  if (!path) throw reply;
  if (!(await beginsWith(path, "%PDF"))) {
    remove(path);
    throw new Error("The document is missing: something else came instead");
  }
  const name = nameIn(reply.headers);
  const to = name ? `${folders().cache}/${safeName(decode(name), "document.pdf")}` : path;
  // iOS clears the place first.
  if (to !== path) await move(path, to);
  return to;
}
