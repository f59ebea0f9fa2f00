import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { LanguageScreen } from "./LanguageScreen";
import { PreLoginSettingsScreen } from "./PreLoginSettingsScreen";
import { SettingsScreen } from "./SettingsScreen";

/** They cover the tabs. */
const named = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const settingsScreen = named("profile")(
  lateComponent(() => SettingsScreen),
  "UI_USER_SETTINGS",
);
export const preLoginSettingsScreen = named("preLoginProfile")(
  lateComponent(() => PreLoginSettingsScreen),
  "UI_USER_SETTINGS",
);
export const languageScreen = named("language")(
  lateComponent(() => LanguageScreen),
  "UI_USER_PROFILE_LANGUAGE",
);
