import type { Reply } from "@/platform/http/http";

/**
 * A page in place of a service's answer, as of maintenance or of a public network. Whoever sends one has taken nothing.
 * Some services call their short answers HTML, too.
 */
export async function isPage(reply: Pick<Reply, "headers" | "text">): Promise<boolean> {
  return Boolean(reply.headers["content-type"]?.includes("html")) && (await reply.text()).trimStart().startsWith("<");
}
