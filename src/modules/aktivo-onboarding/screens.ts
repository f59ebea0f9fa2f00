import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { resolveMultiLangStringByState } from "@/net/multiLanguage";
import { getTrackerTutorials } from "@/src/shared/tracker/configSelectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import * as names from "./screenNames";
import { IntroModalScreen } from "./screens/IntroModalScreen";
import { PartnerSignInPage } from "./screens/PartnerSignInPage";
import { TrackerSetting } from "./screens/TrackerSetting";
import { TrackerSyncSection } from "./screens/TrackerSyncSection";
import { trackerTutorial } from "./screens/TrackerTutorial";

const bind = (name: string) => bindScreenInfo(definition.moduleName, name, undefined, { hideBottomTabs: true });

const tutorial = (name: string, device: TrackerDevice) =>
  bind(name)(
    lazyComponent(() => trackerTutorial(device)),
    (state) => resolveMultiLangStringByState(() => getTrackerTutorials(state)[device]?.header, state),
  );

export const trackerSettingsScreen = bind(names.TRACKER_SETTING_SCREEN_NAME)(
  lazyComponent(() => TrackerSetting),
  "UI_USER_SETTINGS_CONNECT_TRACKER",
);

export const trackerGoogleFitTutorialScreen = tutorial(names.TRACKER_GOOGLE_FIT_TUTORIAL_SCREEN_NAME, "GoogleFit");
export const trackerAppleHealthTutorialScreen = tutorial(
  names.TRACKER_APPLE_HEALTH_TUTORIAL_SCREEN_NAME,
  "AppleHealth",
);
export const trackerFitbitTutorialScreen = tutorial(names.TRACKER_FITBIT_TUTORIAL_SCREEN_NAME, "Fitbit");
export const trackerGarminTutorialScreen = tutorial(names.TRACKER_GARMIN_CONNECT_TUTORIAL_SCREEN_NAME, "Garmin");

export const trackerGoogleFitSyncScreen = bind(names.TRACKER_GOOGLE_FIT_SYNC_SCREEN_NAME)(
  lazyComponent(() => TrackerSyncSection),
  "UI_USER_SETTINGS_CONNECT_TRACKER",
);

export const introModalScreen = bind(names.INTRO_MODAL_SCREEN_NAME)(
  lazyComponent(() => IntroModalScreen),
  null,
);

/** The partner's page where the customer signs in to connect a watch. */
export const aktivoWebView = bind(names.AKTIVO_WEB_VIEW_SCREEN_NAME)(
  lazyComponent(() => PartnerSignInPage),
  null,
);
