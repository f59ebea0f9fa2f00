import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import {
  deepLinkActionRegistry,
  preLoginSettingComponentRegistry,
  reducerRegistry,
  sagaRegistry,
  screenRegistry,
  settingComponentRegistry,
} from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { profileAuthScreen } from "@/src/shared/identity/lazyProfileAuthScreen";
import { customerScreen } from "@/src/utils/tabScreen";
import { deepLinkToDeleteAccount, deepLinkToSetting } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import {
  aboutUsSection,
  ebContactSection,
  giContactSection,
  individualPolicyContactSection,
  tenholtContactSection,
  userPrefSection,
} from "./lazyViews";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import * as screens from "./screens/screens";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const preLoginRows = [
  [userPrefSection, 10],
  [ebContactSection, 50],
  [individualPolicyContactSection, 100],
  [tenholtContactSection, 150],
  [giContactSection, 200],
] as const;

const profilePasscodeScreen = bindScreenInfo(moduleName, "profilePasscode")(profileAuthScreen, null);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  settingComponentRegistry.register(moduleName, userPrefSection, 50);
  settingComponentRegistry.register(moduleName, aboutUsSection, 200);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  for (const [row, priority] of preLoginRows) preLoginSettingComponentRegistry.register(moduleName, row, priority);
  for (const screen of Object.values(screens)) screenRegistry.register(withTimeout(screen));
  screenRegistry.register(customerScreen(profilePasscodeScreen));
  deepLinkActionRegistry.register(null, `${moduleName}/profile`, deepLinkToSetting);
  deepLinkActionRegistry.register(null, `${moduleName}/profile-auth`, deepLinkToDeleteAccount);
}
