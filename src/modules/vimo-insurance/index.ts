import type { FeatureIndex } from "@/framework/featureIndex";
import {
  deepLinkActionRegistry,
  policyCardRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { lateComponent } from "@/src/utils/lateComponent";
import { deepLinkToPolicyList, deepLinkToSeeAll } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { policyReducer } from "./reducers/policyReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { policySaga } from "./sagas/policySaga";
import { policyListScreen } from "./screens/policyListScreen";
import type { InsuranceConfig } from "./types";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** Who answers the address of a screen. */
const handlers = { policyList: deepLinkToPolicyList, seeAll: deepLinkToSeeAll };

const headings = () => require("./policies/headings") as typeof import("./policies/headings");
const PolicyHeader = lateComponent(() => headings().PolicyHeader, "PolicyHeader");
const LapsedPolicyHeader = lateComponent(() => headings().LapsedPolicyHeader, "LapsedPolicyHeader");

const individualHealth = () => require("./policies/individualHealth") as typeof import("./policies/individualHealth");
const IndividualHealthPolicySection = lateComponent(
  () => individualHealth().IndividualHealthPolicySection,
  "IndividualHealthPolicySection",
);
const LapsedIndividualHealthPolicySection = lateComponent(
  () => individualHealth().LapsedIndividualHealthPolicySection,
  "LapsedIndividualHealthPolicySection",
);

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "policy", policyReducer);
  screenRegistry.register(policyListScreen);
  const { screensDeepLink }: InsuranceConfig = config[moduleName]?.config ?? {};
  for (const [screen, handler] of Object.entries(handlers)) {
    const address = screensDeepLink?.[screen];
    if (address) deepLinkActionRegistry.register(null, address, handler);
  }
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "policy", policySaga);
  policyCardRegistry.register(moduleName, PolicyHeader, 20, null, "VimoInsurancePolicyHeader");
  policyCardRegistry.register(
    moduleName,
    IndividualHealthPolicySection,
    90,
    null,
    "VimoInsuranceIndividualHealthPolicySection",
  );
  policyCardRegistry.register(moduleName, LapsedPolicyHeader, 200, null, "VimoInsuranceLapsedPolicyHeader");
  policyCardRegistry.register(
    moduleName,
    LapsedIndividualHealthPolicySection,
    210,
    null,
    "VimoInsuranceLapsedIndividualHealthPolicySection",
  );
};
