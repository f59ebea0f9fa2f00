import { deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import * as draw from "./definition";
import { deepLinkSaga } from "./saga";

export { appendServerConfig } from "./definition";

const { moduleName } = draw.definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", draw.configReducer);
  reducerRegistry.register(moduleName, "psLuckydraw", draw.psLuckydrawReducer);
  sagaRegistry.register(moduleName, "deeplink", deepLinkSaga);
  deepLinkActionRegistry.register(null, `${moduleName}/disclaimer`, draw.deepLinkToLuckydrawDisclaimer);
  deepLinkActionRegistry.register(null, `${moduleName}/redirect`, draw.deepLinkToXGateLuckydraw);
}
