import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

/** They cover the tabs. */
const named = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const profileScreen = named("profile")(
  lateComponent(() => (require("./ProfileScreen") as typeof import("./ProfileScreen")).ProfileScreen),
  "UI_USER_SETTINGS",
);
export const preLoginProfileScreen = named("preLoginProfile")(
  lateComponent(
    () => (require("./PreLoginProfileScreen") as typeof import("./PreLoginProfileScreen")).PreLoginProfileScreen,
  ),
  "UI_USER_SETTINGS",
);
export const languageScreen = named("language")(
  lateComponent(() => (require("./LanguageScreen") as typeof import("./LanguageScreen")).LanguageScreen),
  "UI_USER_PROFILE_LANGUAGE",
);
