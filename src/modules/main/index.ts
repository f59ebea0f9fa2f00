import { SYSTEM_MESSAGE_ID } from "@/src/shared/messages/systemMessage";
import "./allTexts";
import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import * as links from "@/framework/system/deepLinkActions";
import { navigationReducer } from "@/framework/system/navigationReducer";
import { systemReducer } from "@/framework/system/systemReducer";
import { DefaultScreen } from "@/framework/wrappers/DefaultScreen";
import { withAppUpdate } from "./components/withAppUpdate";
import { withSystemConfig } from "./components/withSystemConfig";
import { configReducer, definition, GLOBAL_LOADING_OVERLAY_ID } from "./definition";
import { globalLoadingOverlay, systemMessageOverlay } from "./lazyViews";
import { operations, operationsForOthers } from "./namedOperations";
import { lockReducer } from "./reducers/lockReducer";
import { appSaga } from "./sagas/appSaga";
import { speechBubbleSaga } from "./sagas/speechBubbleSaga";
import { beforeLoginScreen } from "./screens/BeforeLoginScreen";
import {
  campaignWebview,
  requestBioAuthPermissionScreen,
  requestNotiPermissionScreen,
  screenNotFound,
  supportScreen,
} from "./screens/lazyScreens";
import { passcodeScreen } from "./screens/passcodeScreen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

// Created only once: `init` runs many times, and mounted screens must keep the same component.
const beforeLogin = withSystemConfig()(withAppUpdate({ isWrappedBySystemConfigHOC: true })(beforeLoginScreen));

const screens = [
  beforeLogin,
  requestNotiPermissionScreen,
  requestBioAuthPermissionScreen,
  campaignWebview,
  passcodeScreen,
  screenNotFound,
  DefaultScreen,
];

export function init(): void {
  for (const screen of screens) screenRegistry.register(screen);
  screenRegistry.register(supportScreen, { isOpenToAll: true });

  registerCustomOverlayWithRedux(SYSTEM_MESSAGE_ID, systemMessageOverlay);
  registerCustomOverlayWithRedux(GLOBAL_LOADING_OVERLAY_ID, globalLoadingOverlay);

  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "system", systemReducer);
  reducerRegistry.register(moduleName, "navigation", navigationReducer);
  reducerRegistry.register(moduleName, "lock", lockReducer);

  sagaRegistry.register(moduleName, "appState", appSaga);
  sagaRegistry.register(moduleName, "sbState", speechBubbleSaga);

  actionRegistry.registerAll(operations);
  actionRegistry.registerForOthers(operationsForOthers);

  deepLinkActionRegistry.register(null, links.QUEUE_IT_LINK, links.deepLinkToQueueIt);
  deepLinkActionRegistry.register(null, links.DEEPLINK_LINK, links.deepLinkToDeepLink);
  deepLinkActionRegistry.register(null, links.PRELOGIN_BANNER_LINK, links.deepLinkToPreloginBanner);
}
