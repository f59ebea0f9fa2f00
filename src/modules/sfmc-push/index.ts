import {
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import { customerScreen, tabScreen } from "@/src/utils/tabScreen";
import { deepLinkToNotificationDetailsSaga, deepLinkToNotificationListSaga } from "./actions/deepLinkActions";
import { definition } from "./definition";
import { sfmcSection } from "./lazyViews";
import { configReducer } from "./reducers/configReducer";
import { sfmcReducer } from "./reducers/sfmcReducer";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { registerPushSaga } from "./sagas/registerPushSaga";
import { sfmcSaga } from "./sagas/sfmcSaga";
import { detailsScreen } from "./screens/detailsScreen";
import { inboxScreen } from "./screens/inboxScreen";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "sfmc", sfmcReducer);
  settingComponentRegistry.register(moduleName, sfmcSection, 100);
  sagaRegistry.register(moduleName, "registerPush", registerPushSaga);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "sfmc", sfmcSaga);
  screenRegistry.register(tabScreen(inboxScreen));
  // Not a `tabScreen`: Android's back key must return to the list, not leave the app.
  screenRegistry.register(customerScreen(detailsScreen));
  deepLinkActionRegistry.register(null, moduleName, deepLinkToNotificationListSaga);
  deepLinkActionRegistry.register(null, `${moduleName}/details`, deepLinkToNotificationDetailsSaga);
}
