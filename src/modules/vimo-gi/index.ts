import type { FeatureIndex } from "@/framework/featureIndex";
import { policyCardRegistry } from "@/framework/registries";
import * as selectors from "@/src/shared/policies/gi/selectors";
import { lineRegistration } from "@/src/shared/policies/lineRegistration";
import { featureLink, pageLink } from "./deepLinkActions";
import { configReducer, definition } from "./definition";
import { giPolicySection, renewalPolicySection } from "./lazyViews";
import { openFeature } from "./openFeature";
import { giLine } from "./policyLine";
import { webViewScreen } from "./webViewScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const registerLine = lineRegistration({
  line: giLine,
  configReducer,
  webViewScreen,
  pageLink,
  hasPagesByFeature: true,
  featureLink,
  openFeature,
  selectors,
});

export const init: FeatureIndex["init"] = (config) => {
  registerLine(config[moduleName]?.config);
  policyCardRegistry.register(moduleName, giPolicySection, 120, null, "VimoGiGiPolicySection");
  policyCardRegistry.register(moduleName, renewalPolicySection, 205, "policyrenewal", "VimoGiRenewalPolicySection");
};
