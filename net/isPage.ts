import type { Reply } from "@/platform/http";

/** A page in place of a service's answer, as of maintenance. Whoever sends one has taken nothing. */
export const isPage = ({ headers }: Pick<Reply, "headers">): boolean =>
  headers["content-type"]?.includes("html") ?? false;
