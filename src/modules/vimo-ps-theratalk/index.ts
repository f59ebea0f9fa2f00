import { deepLinkActionRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { theraTalk } from "./definition";
import { deepLinkToTheraTalk, deeplinkSaga } from "./saga";
import { theraTalkWebView } from "./screen";

export const { appendServerConfig } = theraTalk;

export function init(): void {
  const { moduleName } = theraTalk.definition;
  theraTalk.init();
  sagaRegistry.register(moduleName, "deeplinkSaga", deeplinkSaga);
  screenRegistry.register(withTimeout(theraTalkWebView));
  deepLinkActionRegistry.register(null, `${moduleName}/thera-talk`, deepLinkToTheraTalk);
}
