import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { LanguageScreen } from "./LanguageScreen";
import { PreLoginProfileScreen } from "./PreLoginProfileScreen";
import { ProfileScreen } from "./ProfileScreen";

/** They cover the tabs. */
const named = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const profileScreen = named("profile")(
  lateComponent(() => ProfileScreen),
  "UI_USER_SETTINGS",
);
export const preLoginProfileScreen = named("preLoginProfile")(
  lateComponent(() => PreLoginProfileScreen),
  "UI_USER_SETTINGS",
);
export const languageScreen = named("language")(
  lateComponent(() => LanguageScreen),
  "UI_USER_PROFILE_LANGUAGE",
);
