import { API_KEY } from "../serviceSettings";

/** The addresses of the shop's pages. The addresses of its services are build settings of the app. */
export const bannerSettings = (origin: string) => ({
  aioDomain: origin,
  vhisIntermediaryPageLink: `${origin}/web/\${language}/questions`,
  eCommerceTokenApiKey: API_KEY,
});
