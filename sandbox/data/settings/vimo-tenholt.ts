import { policyServices } from "../policyServices";
import { serviceLabel } from "../services";
import { policyLink } from "./policyLink";

/**
 * Returns a link to the policy's page, titled with the service's name. Unlike in `policyLink`, the address identifies
 * the policy only by its number: the app fills in nothing else about this company's policies.
 */
function servicePage(origin: string) {
  const { host, query } = policyLink(origin);
  const url = `${origin}/web/\${language}/policy?policyNumber=\${policyNumber}&feature=\${featureId}&label=\${label}`;
  return { host, query: { ...query, url, label: "${label}" } };
}

/** A link to the form for new contact details, which opens after the PIN. */
const changeContact = {
  host: "vimo-customer-profile",
  pathname: "profile-auth",
  query: { url: "policy-contact", policy_number: "${policyNumber}", info: "" },
};

/**
 * Leaves out the service "mypolicy". With it, the cards in the list of policies wouldn't open the policies' details in
 * the app.
 */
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
    // The home screen's icon for this service opens a list of policies. A press on a policy then opens its web page.
    { id: "mycards", label: serviceLabel("mycards") },
  ],
});
