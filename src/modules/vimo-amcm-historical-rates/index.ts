import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import { configReducer, definition } from "./definition";
import { historicalRatesSection } from "./lazyViews";
import { deepLinkSaga, deepLinkToHistoricalRates } from "./saga";
import { getHistoricalRatesDeepLinkUrl } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  settingComponentRegistry.register(moduleName, historicalRatesSection, 160);
  actionRegistry.registerForOthers({ getHistoricalRatesDeepLinkUrl });
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  deepLinkActionRegistry.register(null, moduleName, deepLinkToHistoricalRates);
}
