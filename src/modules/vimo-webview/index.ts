import { deepLinkActionRegistry, reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { deepLinkToVimoWebView } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { webviewReducer } from "./reducers/webviewReducer";
import { clearWebStoreSaga } from "./sagas/clearWebStoreSaga";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { vimoWebViewScreen } from "./screens/vimoWebViewScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "webview", webviewReducer, { outlivesCustomer: true });
  screenRegistry.register(withTimeout(vimoWebViewScreen));
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "clearWebStore", clearWebStoreSaga);
  deepLinkActionRegistry.register(null, moduleName, deepLinkToVimoWebView);
}
