import { policyServices } from "../policyServices";
import { serviceLabel } from "../services";
import { policyLink } from "./policyLink";

/** The policy's page, under the name of the service. The line's links know no more of a policy than its number. */
function servicePage(origin: string) {
  const { host, query } = policyLink(origin);
  const url = `${origin}/web/\${language}/policy?policyNumber=\${policyNumber}&feature=\${featureId}&label=\${label}`;
  return { host, query: { ...query, url, label: "${label}" } };
}

/** Behind the PIN. */
const changeContact = {
  host: "vimo-customer-profile",
  pathname: "profile-auth",
  query: { url: "policy-contact", policy_number: "${policyNumber}", info: "" },
};

/** Without a service "mypolicy": the cards of that list open the policies' details in the app. */
export const tenholtSettings = (origin: string) => ({
  apiUrl: `${origin}/api/health-policies/\${policyNumber}?certificateNumber=\${certNum}&dependentNumber=\${dependentNum}`,
  filterPolicyListByRegex: { entityCode: "^G4HK$" },
  eligibleDependentNumbers: ["01"],
  featuresDeepLinkHook: "vimo-tenholt",
  featureDeepLinkBase: servicePage(origin),
  features: [
    ...Object.entries(policyServices).map(([id, label]) => ({
      id,
      label,
      ...(id === "changecontact" && { deepLink: changeContact }),
    })),
    // Of the list behind the home screen's icon.
    { id: "mycards", label: serviceLabel("mycards") },
  ],
});
