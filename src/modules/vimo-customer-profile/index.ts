import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import {
  actionRegistry,
  deepLinkActionRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
} from "@/framework/registries";
import { registerDisableTopNavShadow } from "@/framework/wrappers/topNavShadow";
import { profileAuthScreen } from "@/src/shared/identity/lazyProfileAuthScreen";
import { customerScreen } from "@/src/utils/tabScreen";
import { showProfileUpdateReminderPopup } from "./actions/modalActions";
import { configReducer, definition } from "./definition";
import { linkHandlers } from "./linkHandlers";
import { customerProfileReducer } from "./reducers/customerProfileReducer";
import { customerProfileSaga } from "./sagas/customerProfileSaga";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { modalSaga } from "./sagas/modalSaga";
import { myProfileScreen } from "./screens/myProfileScreen";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** The web pages on which customers change their details or renew a policy. The top bar above them has no shadow. */
const PAGES_WITHOUT_SHADOW = [
  "reset",
  "changecontact",
  "contactdetails",
  "changeemail",
  "changemobile",
  "changeaddress",
  "renewalupdate",
];

const profilePasscodeScreen = bindScreenInfo(moduleName, "profilePasscode")(profileAuthScreen, null);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "customerProfile", customerProfileReducer);
  screenRegistry.register(customerScreen(myProfileScreen));
  screenRegistry.register(customerScreen(profilePasscodeScreen));
  for (const [path, handler] of linkHandlers) deepLinkActionRegistry.register(null, `${moduleName}/${path}`, handler);
  for (const page of PAGES_WITHOUT_SHADOW) registerDisableTopNavShadow(`/customerprofile/${page}`);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  sagaRegistry.register(moduleName, "customerProfileSaga", customerProfileSaga);
  sagaRegistry.register(moduleName, "modal", modalSaga);
  actionRegistry.registerAll({ showProfileUpdateReminderPopup });
}
