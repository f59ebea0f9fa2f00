import type { FeatureIndex } from "@/framework/featureIndex";
import { deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { deepLinkToPolicyList, deepLinkToSeeAll } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import type { InsuranceConfig } from "./types";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** Who answers the address of a screen. */
const handlers = { policyList: deepLinkToPolicyList, seeAll: deepLinkToSeeAll };

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  const { screensDeepLink }: InsuranceConfig = config[moduleName]?.config ?? {};
  for (const [screen, handler] of Object.entries(handlers)) {
    const address = screensDeepLink?.[screen];
    if (address) deepLinkActionRegistry.register(null, address, handler);
  }
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
};
