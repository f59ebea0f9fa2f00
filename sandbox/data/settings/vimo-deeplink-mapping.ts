import { groupPageAddress } from "../../pages/groupPolicyPages";
import { pageLink } from "./pageLink";

/** Short links for messages and printed material. */
export const aliases = (origin: string) => ({
  clinics: { host: "cms-webview", query: { url: "/clinics" } },
  // Opens the article in the same way as the home screen.
  "flu-season": {
    host: "cms-webview",
    query: { url: "/health-news/flu-season", label: { en: "Health News", zh: "健康資訊" } },
  },
  "my-clinic/visit": pageLink(origin, "partners/clinic?place=${id}&customer=${jovId}", {
    en: "My Clinic",
    zh: "我的診所",
  }),
  // The app opens this link with only the policy's data, so the mapping adds the page's address.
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

/** Short links that also work before the sign-in. */
export const publicAliases = (origin: string) => ({
  "terms-of-use": pageLink(origin, "terms", { en: "Terms of use", zh: "使用條款" }),
});
