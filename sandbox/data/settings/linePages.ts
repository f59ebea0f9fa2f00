import { type ServiceId, serviceLabel } from "../services";
import { policyLink } from "./policyLink";

/** Settings for one company's policies. Each service opens the policy's web page on that company's own web screen. */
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
