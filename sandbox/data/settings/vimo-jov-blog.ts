import { pageLink } from "./pageLink";

export const healthNewsSettings = (origin: string) => ({
  listingApiUrl: `${origin}/api/health-news`,
  detailsDeepLink: pageLink(origin, "health-news/${uid}", "${title}"),
  listingDeepLink: pageLink(origin, "health-news", "${title}"),
});
