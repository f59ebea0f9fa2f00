import { API_KEY } from "../serviceSettings";

/** Where the app finds the shop. The addresses of the shop's services are build settings. */
export const bannerSettings = (origin: string) => ({
  aioDomain: origin,
  vhisIntermediaryPageLink: `${origin}/web/\${language}/questions`,
  eCommerceTokenApiKey: API_KEY,
});
