import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { reducerRegistry, screenRegistry } from "@/framework/registries";
import { registerDisableTopNavShadow } from "@/framework/wrappers/topNavShadow";
import { ProfileAuthScreen } from "@/src/modules/vimo-login/ProfileAuthScreen";
import { customerScreen } from "@/src/utils/tabScreen";
import { configReducer, definition } from "./definition";
import { customerProfileReducer } from "./reducers/customerProfileReducer";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** The web pages on which customers change their details or renew a policy. */
const PAGES_WITHOUT_SHADOW = [
  "reset",
  "changecontact",
  "contactdetails",
  "changeemail",
  "changemobile",
  "changeaddress",
  "renewalupdate",
];

const profilePasscodeScreen = bindScreenInfo(moduleName, "profilePasscode")(ProfileAuthScreen);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "customerProfile", customerProfileReducer);
  screenRegistry.register(customerScreen(profilePasscodeScreen));
  for (const page of PAGES_WITHOUT_SHADOW) registerDisableTopNavShadow(`/customerprofile/${page}`);
}
