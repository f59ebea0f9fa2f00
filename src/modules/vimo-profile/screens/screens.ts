import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { LanguageScreen } from "./LanguageScreen";
import { PreLoginSettingsScreen } from "./PreLoginSettingsScreen";
import { SettingsScreen } from "./SettingsScreen";

/** Returns a function that binds a screen to its name and title. The screens cover the tabs. */
const bindSettingsScreen = (name: string) =>
  bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const settingsScreen = bindSettingsScreen("profile")(
  lazyComponent(() => SettingsScreen),
  "UI_USER_SETTINGS",
);
export const preLoginSettingsScreen = bindSettingsScreen("preLoginProfile")(
  lazyComponent(() => PreLoginSettingsScreen),
  "UI_USER_SETTINGS",
);
export const languageScreen = bindSettingsScreen("language")(
  lazyComponent(() => LanguageScreen),
  "UI_USER_PROFILE_LANGUAGE",
);
