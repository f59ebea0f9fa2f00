import { deepLinkActionRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { cdp } from "./definition";
import { deepLinkToCdp, deepLinkToCdpError, deeplinkSaga } from "./saga";
import { cdpWebView } from "./screen";

export const { appendServerConfig } = cdp;

export function init(): void {
  const { moduleName } = cdp.definition;
  cdp.init();
  sagaRegistry.register(moduleName, "deeplinkSaga", deeplinkSaga);
  screenRegistry.register(withTimeout(cdpWebView));
  deepLinkActionRegistry.register(null, `${moduleName}/cdp`, deepLinkToCdp);
  deepLinkActionRegistry.register(null, `${moduleName}/error`, deepLinkToCdpError);
}
