// Partner services with a page of their own.
import { fertilitySolution } from "./fertilitySolution";

export const partnerServices = (origin: string) => ({
  "vimo-ps-generic": {
    myPrivileges: [{ moduleName: "vimo-ps-fertility-solution", featureId: "maternitycare" }],
  },
  "vimo-ps-fertility-solution": { privileges: fertilitySolution(origin) },
});

/** Opens a partner's page. */
export const partnerPage = (moduleName: string) => ({
  host: "vimo-my-privileges",
  pathname: "details-view",
  query: { moduleName },
});
