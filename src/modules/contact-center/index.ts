import { actionRegistry, deepLinkActionRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { deepLinkToContactCenter } from "./actions";
import { configReducer, definition } from "./definition";
import { deepLinkSaga } from "./saga";
import * as selectors from "./selectors";
import type { ContactCenterConfig } from "./types";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/**
 * Registers the feature, and the configured link that opens it. The link's host is registered in lower case, since
 * links are looked up that way.
 */
export function init(config?: { [moduleName]?: { config?: ContactCenterConfig } }): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  const alias = config?.[moduleName]?.config?.contactCenterDeeplinkAlias;
  if (typeof alias === "object" && alias.host) {
    deepLinkActionRegistry.register(null, alias.host.toLowerCase(), deepLinkToContactCenter);
  }
  const { getContactCenterDeepLink, getContactCenterDeepLinkUrl } = selectors;
  const { getContactCenterDeepLinkAlias, getContactCenterDeepLinkAliasUrl } = selectors;
  actionRegistry.registerAll({ getContactCenterDeepLinkAliasUrl });
  actionRegistry.registerForOthers({
    getContactCenterDeepLink,
    getContactCenterDeepLinkUrl,
    getContactCenterDeepLinkAlias,
  });
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
}
