import { type GroupPage, groupPageAddress } from "../../pages/groupPolicyPages";
import { groupPolicyTiles } from "../groupPolicyTiles";
import { serviceLabel } from "../services";

/** The web page screen identifies the policy by these. */
const policy = { policyNumber: "${policyNumber}", onlyPolicyNumber: "${onlyPolicyNumber}" };

export function ebRevampSettings(origin: string) {
  const page = (name: GroupPage) => ({
    host: "vimo-webview",
    query: {
      ...policy,
      url: groupPageAddress(origin, name),
      label: "${label}",
      "headers.Authorization": "Bearer ${token}",
    },
  });
  /** Returns a link of the older employee-benefit feature, which finds the policy by its id. */
  const entry = (pathname: string) => ({
    host: "vimo-eb",
    pathname,
    query: { policy_number: "${policyNumber}" },
  });
  const deepLinks = {
    claimsubmit: entry("claimsubmit"),
    checkcoverage: page("check-coverage"),
    claimhistory: page("claim-history"),
    healthcard: page("e-health-card"),
    documents: {
      host: "vimo-eb-revamp",
      pathname: "document-list",
      query: { featureId: "mypolicy", policyNumber: "${policyNumber}", label: "${label}" },
    },
    // Tells the partner which policy the customer came from.
    searchdoctor: {
      host: "vimo-ps-teleconsultation",
      pathname: "/fad",
      query: {
        policyNumber: "${policyNumber}",
        certificateNumber: "${certificateNumber}",
        dependentNo: "${dependentNo}",
        redirectTarget: "doctors",
      },
    },
    webinar: page("webinar"),
    exploremore: page("exercise"),
    changecontact: page("contact"),
  } satisfies Record<keyof typeof groupPolicyTiles, object>;

  return {
    apiUrl: `${origin}/api/group-documents`,
    filterPolicyListByRegex: { entityCode: "^DOD" },
    featuresDeepLinkHook: "vimo-eb-revamp",
    screensDeepLink: { downloadDocument: "vimo-eb-revamp/document-list" },
    documentCategory: [
      { category: "GUIDE", label: { en: "About your plan", zh: "計劃簡介" } },
      { category: "FORM", label: { en: "Forms", zh: "表格" } },
      { category: "NETWORK", label: { en: "Doctors and hospitals", zh: "醫生及醫院" } },
    ],
    maxNumberOfDocuments: 6,
    features: [
      ...Object.entries(groupPolicyTiles).map(([id, label]) => ({
        id,
        label,
        deepLink: deepLinks[id as keyof typeof deepLinks],
      })),
      // The home screen's icons for these services open a list of policies. A press on a policy then opens these links.
      { id: "mypolicy", label: serviceLabel("mypolicy"), deepLink: entry("mypolicy") },
      { id: "mycards", label: serviceLabel("mycards"), deepLink: deepLinks.healthcard },
    ],
  };
}
