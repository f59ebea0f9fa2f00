import { deepLinkParse } from "@/framework/deepLinkParse";
import type { FeatureIndex } from "@/framework/featureIndex";
import { policyCardRegistry } from "@/framework/registries";
import * as selectors from "@/src/shared/policies/life/selectors";
import { firstOf, openLineFeature } from "@/src/shared/policies/lineLinks";
import { lineRegistration } from "@/src/shared/policies/lineRegistration";
import { lateComponent } from "@/src/utils/lateComponent";
import { featureLink, pageLink } from "./deepLinkActions";
import { configReducer, definition } from "./definition";
import { lifeLine } from "./policyLine";
import { webViewScreen } from "./webViewScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const cards = () => require("./cards") as typeof import("./cards");
const PolicySection = lateComponent(() => cards().PolicySection, "PolicySection");
const LapsedPolicySection = lateComponent(() => cards().LapsedPolicySection, "LapsedPolicySection");

const registerLine = lineRegistration({
  line: lifeLine,
  configReducer,
  webViewScreen,
  pageLink,
  featureLink,
  openFeature(link, values) {
    const docType = firstOf(deepLinkParse(link.url).query.docType) || "6";
    return openLineFeature(selectors, link, { ...values, docType });
  },
  selectors,
});

export const init: FeatureIndex["init"] = (config) => {
  registerLine(config[moduleName]?.config);
  policyCardRegistry.register(moduleName, PolicySection, 100, null, "VimoLifePolicySection");
  policyCardRegistry.register(moduleName, LapsedPolicySection, 220, null, "VimoLifeLapsedPolicySection");
};
