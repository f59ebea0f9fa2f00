import type { Origin } from "@/platform/links/links";

/** What the handler of a link is given. */
export interface FollowedLink {
  componentId: string;
  url: string;
  origin: Origin;
}

/** The payload of a link's action. A link that nobody vouches for counts as one from outside. */
export const withLink = (componentId: string, url: string, origin: Origin = "outside"): { payload: FollowedLink } => ({
  payload: { componentId, url, origin },
});
