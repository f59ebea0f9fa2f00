import type { ModuleConfig } from "../configuration";

/** Features that only testers get. */
export const testersModules = (origin: string): ModuleConfig["modules"] => ({
  "vimo-mock-date": { mockDateApiUrl: `${origin}/api/mock-configuration` },
  "vimo-jov-promotional-offer": {
    // This priority puts the offers above the health news on the home screen.
    homeComponent: { priority: 200 },
    listingDeepLink: { host: "vimo-my-privileges", pathname: "offers-tab" },
  },
  // A feature shows its test tools only if the customer's configuration names it.
  "google-analytics": {},
  "firebase-ab-test": {
    variants: {
      "vimo-jov-promotional-offer": {
        PromotionalOfferSection: {
          remoteConfigName: "VariantTestID",
          baseline: { remoteConfigValue: "baseline" },
          variantTest1: { remoteConfigValue: "variantTestA" },
          variantTest2: { remoteConfigValue: "variantTestB" },
        },
      },
    },
  },
  "sample-home-sections": {},
});
