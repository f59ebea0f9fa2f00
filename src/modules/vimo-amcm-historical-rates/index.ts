import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import { lateComponent } from "@/src/utils/lateComponent";
import { configReducer, definition } from "./definition";
import { deepLinkSaga, deepLinkToHistoricalRates } from "./saga";
import { getHistoricalRatesDeepLinkUrl } from "./selectors";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const HistoricalRatesSection = lateComponent(
  () => (require("./HistoricalRatesSection") as typeof import("./HistoricalRatesSection")).HistoricalRatesSection,
  "HistoricalRatesSection",
);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  settingComponentRegistry.register(moduleName, HistoricalRatesSection, 160);
  actionRegistry.registerForOthers({ getHistoricalRatesDeepLinkUrl });
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  deepLinkActionRegistry.register(null, moduleName, deepLinkToHistoricalRates);
}
