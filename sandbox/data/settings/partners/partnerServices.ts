// Settings of all partners. `pages` lists those with a page on the privileges tab.
import type { ServiceId } from "../../services";
import type { HubFeature } from "../vimo-e-hub";
import { audioPartners } from "./audioPartners";
import { fertilitySolution } from "./fertilitySolution";
import { handOffPartners } from "./handOffs";
import { hubPartners } from "./hubPartners";
import { productSites } from "./productSites";

const pages: readonly { moduleName: string; featureId: ServiceId | HubFeature }[] = [
  { moduleName: "vimo-ps-fertility-solution", featureId: "maternitycare" },
  { moduleName: "vimo-ps-cdp", featureId: "healthcheck" },
  { moduleName: "vimo-ps-theratalk", featureId: "mindhealth" },
  { moduleName: "vimo-ps-meditation", featureId: "meditation" },
  { moduleName: "vimo-ps-storytaler", featureId: "stories" },
];

export const partnerServices = (origin: string) => ({
  "vimo-ps-generic": { myPrivileges: pages },
  "vimo-ps-fertility-solution": { privileges: fertilitySolution(origin) },
  ...hubPartners(origin),
  ...audioPartners(origin),
  ...handOffPartners(origin),
  ...productSites,
});

/** Returns a link to a partner's page in the app. */
export const partnerPageLink = (moduleName: string) => ({
  host: "vimo-my-privileges",
  pathname: "details-view",
  query: { moduleName },
});
