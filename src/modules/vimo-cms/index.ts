import { deepLinkActionRegistry, reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { deepLinkToCampaignEnrolled, deepLinkToCMSWebView } from "./actions";
import { configReducer, definition } from "./definition";
import { deepLinkSaga } from "./saga";
import { vimoWebViewScreen } from "./screens";
import { webviewReducer } from "./webviewReducer";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "webview", webviewReducer);
  screenRegistry.register(withTimeout(vimoWebViewScreen));
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  deepLinkActionRegistry.register(null, "cms-webview", deepLinkToCMSWebView);
  deepLinkActionRegistry.register(null, "vimo-cms/campaign-enrolled", deepLinkToCampaignEnrolled);
}
