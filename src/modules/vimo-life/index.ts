import { deepLinkParse } from "@/framework/deepLinkParse";
import type { FeatureIndex } from "@/framework/featureIndex";
import { policyCardRegistry } from "@/framework/registries";
import * as selectors from "@/src/shared/policies/life/selectors";
import { firstOf, openLineFeature } from "@/src/shared/policies/lineLinks";
import { lineRegistration } from "@/src/shared/policies/lineRegistration";
import { featureLink, pageLink } from "./deepLinkActions";
import { configReducer, definition } from "./definition";
import { lapsedPolicySection, policySection } from "./lazyViews";
import { lifeLine } from "./policyLine";
import { webViewScreen } from "./webViewScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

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
  policyCardRegistry.register(moduleName, policySection, 100, null, "VimoLifePolicySection");
  policyCardRegistry.register(moduleName, lapsedPolicySection, 220, null, "VimoLifeLapsedPolicySection");
};
