// Partner services with a page of their own.
import type { ServiceId } from "../../services";
import { counselling } from "./counselling";
import { fertilitySolution } from "./fertilitySolution";
import { healthPlan } from "./healthPlan";

const pages: readonly { moduleName: string; featureId: ServiceId }[] = [
  { moduleName: "vimo-ps-fertility-solution", featureId: "maternitycare" },
  { moduleName: "vimo-ps-cdp", featureId: "healthcheck" },
  { moduleName: "vimo-ps-theratalk", featureId: "mindhealth" },
];

export const partnerServices = (origin: string) => ({
  "vimo-ps-generic": { myPrivileges: pages },
  "vimo-ps-fertility-solution": { privileges: fertilitySolution(origin) },
  "vimo-ps-cdp": healthPlan(origin),
  "vimo-ps-theratalk": { privileges: counselling(origin) },
});

/** Opens a partner's page. */
export const partnerPage = (moduleName: string) => ({
  host: "vimo-my-privileges",
  pathname: "details-view",
  query: { moduleName },
});
