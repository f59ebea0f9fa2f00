// The server's aliases for app links.
import type { LinkTemplate } from "@/net/deepLinkFormat";

/**
 * The keys are aliases: a link's host, or its host and path. In the target, `${name}` stands for a value of the alias
 * link's query.
 */
export type DeepLinkMappingTable = Readonly<Record<string, string | LinkTemplate | undefined>>;

declare module "@/framework/state" {
  interface RootState {
    "vimo-deeplink-mapping"?: { config?: DeepLinkMappingTable };
  }
}
