import type { FeatureIndex } from "@/framework/featureIndex";
import { policyCardRegistry } from "@/framework/registries";
import * as selectors from "@/src/shared/policies/gi/selectors";
import { lineRegistration } from "@/src/shared/policies/lineRegistration";
import { lateComponent } from "@/src/utils/lateComponent";
import { featureLink, pageLink } from "./deepLinkActions";
import { configReducer, definition } from "./definition";
import { openFeature } from "./openFeature";
import { giLine } from "./policyLine";
import { webViewScreen } from "./webViewScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const cards = () => require("./cards") as typeof import("./cards");
const GiPolicySection = lateComponent(() => cards().GiPolicySection, "GiPolicySection");
const RenewalPolicySection = lateComponent(() => cards().RenewalPolicySection, "RenewalPolicySection");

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
  policyCardRegistry.register(moduleName, GiPolicySection, 120, null, "VimoGiGiPolicySection");
  policyCardRegistry.register(moduleName, RenewalPolicySection, 205, "policyrenewal", "VimoGiRenewalPolicySection");
};
