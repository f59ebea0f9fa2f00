import type { Origin } from "@/platform/links/links";

/** The payload that link handlers get. */
export interface FollowedLink {
  componentId: string;
  url: string;
  origin: Origin;
}

/** Creates the payload of a link's action. A link without an origin counts as "outside". */
export const withLink = (componentId: string, url: string, origin: Origin = "outside"): { payload: FollowedLink } => ({
  payload: { componentId, url, origin },
});
