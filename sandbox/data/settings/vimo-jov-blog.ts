import { categoryLabels } from "../articles";

/** Returns a link to a page of the content site. */
const sitePage = (url: string) => ({ host: "cms-webview", query: { url, label: "${title}" } });

export const healthNewsSettings = (origin: string) => ({
  listingApiUrl: `${origin}/api/health-news`,
  categoryLabels,
  detailsDeepLink: sitePage("/health-news/${uid}"),
  listingDeepLink: sitePage("/health-news"),
});
