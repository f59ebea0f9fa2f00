import type { Reply } from "@/platform/http/http";

/**
 * Resolves with true if a web page came instead of the service's response, for example from a maintenance server or a
 * public network. The service hasn't received the request then. The text must begin like a page, too, since some
 * services label short responses as HTML.
 */
export async function isWebPage(reply: Pick<Reply, "headers" | "text">): Promise<boolean> {
  return Boolean(reply.headers["content-type"]?.includes("html")) && (await reply.text()).trimStart().startsWith("<");
}
