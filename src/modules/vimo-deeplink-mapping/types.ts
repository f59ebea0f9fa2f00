// The aliases that the server gives to app links.
import type { LinkTemplate } from "@/net/deepLinkFormat";

/** By alias: a link's host, or its host and path. The target takes the alias link's query as `${name}`. */
export type DeepLinkMappingTable = Readonly<Record<string, string | LinkTemplate | undefined>>;

declare module "@/framework/state" {
  interface RootState {
    "vimo-deeplink-mapping"?: { config?: DeepLinkMappingTable };
  }
}
