export const TRACKER_SETTING_SCREEN_NAME = "trackerSettingsScreen";
export const TRACKER_GOOGLE_FIT_TUTORIAL_SCREEN_NAME = "trackerGoogleFitTutorialScreen";
export const TRACKER_APPLE_HEALTH_TUTORIAL_SCREEN_NAME = "trackerAppleHealthTutorialScreen";
export const TRACKER_FITBIT_TUTORIAL_SCREEN_NAME = "trackerFitbitTutorialScreen";
export const TRACKER_GARMIN_CONNECT_TUTORIAL_SCREEN_NAME = "trackerGarminConnectTutorialScreen";
export const TRACKER_GOOGLE_FIT_SYNC_SCREEN_NAME = "trackerGoogleFitSyncScreen";
export const AKTIVO_WEB_VIEW_SCREEN_NAME = "aktivoWebView";
export const INTRO_MODAL_SCREEN_NAME = "aktivoIntroModalScreen";
