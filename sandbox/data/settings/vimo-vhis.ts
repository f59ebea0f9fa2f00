import { bonusLinks, bonusPages } from "../bonusPages";
import { bonusTerms } from "../bonusTerms";
import { CONSENT_KEY, CONSENT_VERSION } from "../trackerConsents";

/** By company and plan. Macau has no leaflet for the larger plan. */
const leaflets = { LHK: "trellan-plan", LMA: "trellan-plan", CORVEL_LHK: "corvel-plan" };

export const vhisSettings = (origin: string) => {
  const address = (language: string, name: string) => `${origin}/api/public/documents/${language}/${name}.pdf`;
  return {
    disclaimer: {
      custKey: CONSENT_KEY,
      version: CONSENT_VERSION,
      setCustomerStateUrl: `${origin}/api/customer-state`,
    },
    bonusApiUrl: `${origin}/api/step-bonus/{entityCode}/{policyNumber}`,
    deeplink: {
      "tracker-list-deeplink": { host: "aktivo-onboarding", pathname: "/tracker" },
      ...bonusLinks(origin),
    },
    ...bonusPages(origin),
    ...bonusTerms(origin),
    leafletUrl: Object.fromEntries(
      Object.entries(leaflets).map(([key, name]) => [key, { en: address("en", name), zh: address("zh", name) }]),
    ),
  };
};
