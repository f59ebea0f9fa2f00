import type { Reply } from "@/platform/http/http";

/**
 * Resolves with true if a web page came instead of the service's response, for example from a maintenance server or a
 * public network. In that case, the service hasn't received the request. Checks the text as well as the header, since
 * some services label short responses as HTML.
 */
export async function isWebPage(reply: Pick<Reply, "headers" | "text">): Promise<boolean> {
  return Boolean(reply.headers["content-type"]?.includes("html")) && (await reply.text()).trimStart().startsWith("<");
}
