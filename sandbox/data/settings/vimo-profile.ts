/*
 * Supplies the settings screen with its languages, its links to legal and help pages, and the
 * contact details for each kind of insurance. The phone numbers come from `phones`, where `number`
 * is the text to show and `withCode` the one to dial. Deleting an account takes two steps: the
 * link first opens the "/profile-auth" screen, and `authRedirect` holds the page that follows.
 */
import type { Texts } from "../configuration";
import { phones } from "../phones";
import { pageLink } from "./pageLink";

const { service, groupMedical, groupMedicalInMacau, health, homeAndCar } = phones;

/**
 * Used both as the `url` given to the "/profile-auth" screen and as the key in `authRedirect`. The
 * two must stay equal, or the page for deleting the account is no longer listed under the value
 * that was sent.
 */
const deleteAccount = "delete-account";

/** Used in both configurations, before and after the sign-in. */
export const settingsScreenSettings = (origin: string) => ({
  supportedLanguages: { en: "English", zh: "繁體中文" },
  termsConditionsDeepLink: pageLink(origin, "terms", { en: "Terms & Conditions", zh: "條款及細則" }),
  picsDeepLink: pageLink(origin, "privacy", { en: "Privacy Policy & Data Usage", zh: "私隱政策及資料使用" }),
  securityAwarenessDeepLink: pageLink(origin, "customerprofile/scams", { en: "Anti-Scam Tips", zh: "防詐騙貼士" }),
  deleteAccountDeepLink: { host: "vimo-profile", pathname: "/profile-auth", query: { url: deleteAccount } },
  authRedirect: {
    [deleteAccount]: pageLink(origin, "customerprofile/delete-account?customer=${jovId}", {
      en: "Delete Account",
      zh: "刪除賬戶",
    }),
  },
  ebContactInfo: [
    {
      tel: { en: `Hong Kong: ${groupMedical.number}`, zh: `香港：${groupMedical.number}` },
      callNumber: groupMedical.withCode,
      email: "benefits@jov.example",
    },
    {
      tel: { en: `Macau: ${groupMedicalInMacau.number}`, zh: `澳門：${groupMedicalInMacau.number}` },
      callNumber: groupMedicalInMacau.withCode,
      email: "benefits.macau@jov.example",
    },
  ],
  individualPolicyContactInfo: [
    {
      tel: { en: `Hong Kong: ${service.number}`, zh: `香港：${service.number}` },
      callNumber: service.withCode,
      email: "service@jov.example",
    },
  ],
  tenholtContactInfo: [
    {
      tel: health.number,
      callNumber: health.withCode,
      address: {
        en: "18/F, Harbour Court, 77 Electric Road, Causeway Bay, Hong Kong",
        zh: "香港銅鑼灣電氣道77號海港閣18樓",
      } satisfies Texts,
    },
  ],
  giContactInfo: [{ tel: homeAndCar.number, callNumber: homeAndCar.withCode }],
});
