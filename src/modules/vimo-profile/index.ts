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
import { ProfileAuthScreen } from "@/src/shared/identity/lateProfileAuthScreen";
import { lateComponent } from "@/src/utils/lateComponent";
import { customerScreen } from "@/src/utils/tabScreen";
import { deepLinkToDeleteAccount, deepLinkToSetting } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import * as screens from "./screens/screens";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const UserPrefSection = lateComponent(
  () => (require("./components/UserPrefSection") as typeof import("./components/UserPrefSection")).UserPrefSection,
  "UserPrefSection",
);
const AboutUsSection = lateComponent(
  () => (require("./components/AboutUsSection") as typeof import("./components/AboutUsSection")).AboutUsSection,
  "AboutUsSection",
);

type ContactSections = typeof import("./components/contactSections");
const contactSection = (name: keyof ContactSections) =>
  lateComponent(() => (require("./components/contactSections") as ContactSections)[name], name);

const preLoginRows = [
  [UserPrefSection, 10],
  [contactSection("EbContactSection"), 50],
  [contactSection("IndividualPolicyContactSection"), 100],
  [contactSection("TenholtContactSection"), 150],
  [contactSection("GiContactSection"), 200],
] as const;

const profilePasscodeScreen = bindScreenInfo(moduleName, "profilePasscode")(ProfileAuthScreen, null);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  settingComponentRegistry.register(moduleName, UserPrefSection, 50);
  settingComponentRegistry.register(moduleName, AboutUsSection, 200);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  for (const [row, priority] of preLoginRows) preLoginSettingComponentRegistry.register(moduleName, row, priority);
  for (const screen of Object.values(screens)) screenRegistry.register(withTimeout(screen));
  screenRegistry.register(customerScreen(profilePasscodeScreen));
  deepLinkActionRegistry.register(null, `${moduleName}/profile`, deepLinkToSetting);
  deepLinkActionRegistry.register(null, `${moduleName}/profile-auth`, deepLinkToDeleteAccount);
}
