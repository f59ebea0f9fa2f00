import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { TRACKER_SETTING_SCREEN_NAME } from "./screenNames";

const bind = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

export const trackerSettingsScreen = bind(TRACKER_SETTING_SCREEN_NAME)(
  lateComponent(
    () => (require("./screens/TrackerSetting") as typeof import("./screens/TrackerSetting")).TrackerSetting,
  ),
);
