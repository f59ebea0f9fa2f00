import { type Download, fileBeginsWith, folders, move, remove, safeName } from "@/platform/storage/files";
import { decode } from "./webAddress";

/**
 * Returns the file name that the server sends, still URI-encoded. Only this form of the header can contain Chinese.
 * Viewers show the name to the customer.
 */
const nameIn = (headers: Download["headers"]): string | undefined =>
  /filename\*=UTF-8''([^;]+)/i.exec(headers["content-disposition"] ?? "")?.[1];

/**
 * Resolves with the path of the downloaded PDF. Rejects for any other file: hotel networks and some services send a web
 * page instead, with status 200.
 */
export async function ensurePdf({ path, ...reply }: Download): Promise<string> {
  if (!path) throw reply;
  if (!(await fileBeginsWith(path, "%PDF"))) {
    remove(path);
    throw new Error("The downloaded file isn't a PDF");
  }
  const name = nameIn(reply.headers);
  const to = name ? `${folders().cache}/${safeName(decode(name), "document.pdf")}` : path;
  // iOS: a move first deletes the file at the new path, which could be the same file.
  if (to !== path) await move(path, to);
  return to;
}
