import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { deepLinkToFindMyPolicy } from "./deepLinkActions";
import { deepLinkSaga } from "./deepLinkSaga";
import { configReducer, definition } from "./definition";
import { getFeatureList, getFindMyPolicyDeepLink } from "./selectors";
import { webViewScreen } from "./webViewScreen";

export { appendServerConfig } from "./definition";

export function init(): void {
  const { moduleName } = definition;
  reducerRegistry.register(moduleName, "config", configReducer);
  screenRegistry.register(withTimeout(webViewScreen));
  actionRegistry.registerForOthers({ getFindMyPolicyDeepLink });
  actionRegistry.register(moduleName, "getFeatureList", getFeatureList);
  deepLinkActionRegistry.register(null, "find-my-policy", deepLinkToFindMyPolicy);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
}
