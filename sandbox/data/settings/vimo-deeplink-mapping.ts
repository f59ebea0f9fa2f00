import { groupPageAddress } from "../../pages/groupPolicyPages";
import { pageLink } from "./pageLink";

/** Short links, for messages and print. */
export const aliases = (origin: string) => ({
  clinics: { host: "cms-webview", query: { url: "/clinics" } },
  // As the home screen opens its articles.
  "flu-season": {
    host: "cms-webview",
    query: { url: "/health-news/flu-season", label: { en: "Health News", zh: "健康資訊" } },
  },
  "my-clinic/visit": pageLink(origin, "partners/clinic?place=${id}&customer=${jovId}", {
    en: "My Clinic",
    zh: "我的診所",
  }),
  // The app's link knows the policy, and this the page.
  "vimo-eb/inpatient-claim": {
    host: "vimo-eb",
    pathname: "checkcoverage",
    query: {
      url: groupPageAddress(origin, "inpatient-claim"),
      label: { en: "Inpatient Claim", zh: "住院索償" },
      policyNumber: "${policyNumber}-${certificateNumber}",
      onlyPolicyNumber: "${policyNumber}",
    },
  },
});

/** Those that open before the sign-in. */
export const openAliases = (origin: string) => ({
  "terms-of-use": pageLink(origin, "terms", { en: "Terms of use", zh: "使用條款" }),
});
