import type { FeatureIndex } from "@/framework/featureIndex";
import { deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { deepLinkMapping } from "@/src/shared/links/actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { deepLinkSaga } from "./sagas/deepLinkSaga";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  for (const alias of Object.keys(config[moduleName]?.config ?? {})) {
    deepLinkActionRegistry.register(null, alias, deepLinkMapping);
  }
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
};
