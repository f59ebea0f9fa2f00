import type { Texts } from "../configuration";
import { pageLink } from "./pageLink";

const deleteAccount = "delete-account";

/** Customers have the same settings before the sign-in and after it. */
export const settingsSettings = (origin: string) => ({
  supportedLanguages: { en: "English", zh: "繁體中文" },
  termsConditionsDeepLink: pageLink(origin, "terms", { en: "Terms & Conditions", zh: "條款及細則" }),
  // Opens in the phone's browser.
  picsDeepLink: `${origin}/web/terms`,
  securityAwarenessDeepLink: pageLink(origin, "customerprofile/scams", { en: "Anti-Scam Tips", zh: "防詐騙貼士" }),
  deleteAccountDeepLink: { host: "vimo-profile", pathname: "/profile-auth", query: { url: deleteAccount } },
  authRedirect: {
    [deleteAccount]: pageLink(origin, "customerprofile/delete-account", { en: "Delete Account", zh: "刪除帳戶" }),
  },
  ebContactInfo: [
    { tel: "(852) 2519 0010", callNumber: "(852) 2519 0010", email: "benefits@jov.example" },
    { tel: "(853) 2878 0010", callNumber: "(853) 2878 0010", email: "benefits.macau@jov.example" },
  ],
  individualPolicyContactInfo: [
    {
      tel: { en: "Hong Kong (852) 2519 0000", zh: "香港 (852) 2519 0000" } satisfies Texts,
      callNumber: "(852) 2519 0000",
      email: "service@jov.example",
    },
  ],
  tenholtContactInfo: [
    {
      tel: "(852) 2519 0077",
      callNumber: "(852) 2519 0077",
      address: {
        en: "18/F, Harbour Court, 77 Electric Road, Causeway Bay, Hong Kong",
        zh: "香港銅鑼灣電氣道77號海港閣18樓",
      } satisfies Texts,
    },
  ],
  giContactInfo: [{ tel: "(852) 2519 0088", callNumber: "(852) 2519 0088" }],
});
