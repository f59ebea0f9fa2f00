import { type ServiceId, serviceLabel } from "../services";
import { policyLink } from "./policyLink";

/** The line's services for a policy. Each leads to the policy's page, in the line's own web view. */
export const linePages = (origin: string, line: string, services: readonly (ServiceId | "mypolicyjovgoal")[]) => ({
  screensDeepLink: { webView: `${line}/document` },
  documentAPI: ["/api/policy-documents/"],
  featuresDeepLinkHook: line,
  featureDeepLinkBase: {
    host: line,
    pathname: "document",
    query: { ...policyLink(origin).query, label: "${label}" },
  },
  features: services.map((id) => ({ id, label: serviceLabel(id === "mypolicyjovgoal" ? "mypolicy" : id) })),
});
