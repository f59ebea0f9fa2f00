import type { FeatureIndex } from "@/framework/featureIndex";
import { actionRegistry, deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { deepLinkToParnterServices } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { getFeatures } from "./selectors";
import type { PartnersConfig } from "./types";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  const { sections = [] }: PartnersConfig = config[moduleName]?.config ?? {};
  for (const { alias } of sections.flatMap(({ features = [] }) => features)) {
    if (alias) deepLinkActionRegistry.register(null, alias, deepLinkToParnterServices);
  }
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  actionRegistry.registerAll({ getPartnerFeatures: getFeatures });
};
