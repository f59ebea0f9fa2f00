// The tracker's settings from the server. All are optional: missing ones are empty or false.
import get from "es-toolkit/compat/get";
import { cloneDeep } from "es-toolkit/object/cloneDeep";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type {
  AktivoConfig,
  AlertTexts,
  IntroModalConfig,
  ProgrammeLinks,
  TrackerDevice,
  TrackerSyncPage,
} from "./types";

const config = (state: RootState): AktivoConfig => state["aktivo-onboarding"]?.config ?? emptyRecord;

const setting =
  <Key extends keyof AktivoConfig, Missing>(key: Key, missing: Missing) =>
  (state: RootState): NonNullable<AktivoConfig[Key]> | Missing =>
    config(state)[key] ?? missing;

// ---- services ----

export const getAktivoTokenPath = setting("getAktivoTokenPath", "");
export const getAktivoUpdateProfilePath = setting("aktivoUpdateProfilePath", "");
export const getLoginPath = setting("muleHKLoginPath", "");
export const getRegistrationPath = setting("muleHKRegistrationPath", "");

// ---- links ----

/** Returns a new copy each time, which callers may change. Don't use it with `useSelector`. */
export const getAktivoRevampLink = (state: RootState) => cloneDeep(config(state).aktivoRevampLink ?? {});
export const getConfidentialityLink = setting("confidentialityLink", "");
export const getChallengeNewLink = setting("challengeNewLink", "");
export const getChallengeNewCreateTeamLink = setting("challengeNewCreateTeamLink", "");
export const getChallengeNewJoinTeamLink = setting("challengeNewJoinTeamLink", "");
export const getChallengeNewJoinChallengeLink = setting("challengeNewJoinChallengeLink", "");
export const getChallengeNewViewRankingLink = setting("challengeNewViewRankingLink", "");
export const getChallengeNewTeamChallengeTrackerDialogLink = setting("challengeNewTeamChallengeTrackerDialogLink", "");
export const getAktivoDeepLink = setting("aktivoDeepLink", "");

const link = (key: keyof ProgrammeLinks) => (state: RootState) => config(state).deeplinks?.[key] ?? emptyRecord;

export const getAktivoTncDeeplink = link("aktivoTncDeeplink");
export const getMyWellnessRuleDeeplink = link("myWellnessRuleDeeplink");
export const getJovGoalRuleDeeplink = link("jovGoalRuleDeeplink");
export const getAgreeTncDeeplink = link("agreeTncDeeplink");
export const getTrackerConnectSuccessDeeplink = link("trackerConnectSuccessDeeplink");
export const getMyWellnessDeeplink = link("myWellnessDeeplink");
export const getJovGoalDeeplink = link("jovGoalDeeplink");
export const getActivitySummaryDeeplink = link("activitySummaryDeeplink");
export const getMyChallengeDeeplink = link("myChallengeDeeplink");

// ---- texts in the customer's language ----

type AlertKey =
  | "errorAlert"
  | "trackerChangeAlert"
  | "trackerGoogleFitDisconnectAlert"
  | "redirectSettingAlert"
  | "redirectSettingAlertAndroid";

const alertTexts =
  (key: AlertKey) =>
  (state: RootState): AlertTexts =>
    config(state)[key]?.[getLanguage(state)] ?? emptyRecord;

export const getErrorAlert = alertTexts("errorAlert");
export const getChangeDeviceAlert = alertTexts("trackerChangeAlert");
export const getDisconnectGoogleFitAlert = alertTexts("trackerGoogleFitDisconnectAlert");
export const getIOSRedirectSettingAlert = alertTexts("redirectSettingAlert");
export const getAndroidRedirectSettingAlert = alertTexts("redirectSettingAlertAndroid");

const title =
  (device: "apple" | "google" | "fitbit" | "garmin") =>
  (state: RootState): string =>
    config(state).tracker?.[device]?.title?.[getLanguage(state)] ?? "";

export const getAppleHealthTitle = title("apple");
export const getGoogleFitTitle = title("google");
export const getFitbitTitle = title("fitbit");
export const getGarminTitle = title("garmin");

/** Returns a text of the settings screen. `name` can be a path into a list, such as "listHeaders[0]". */
export const getText = (state: RootState, name: string): string =>
  String(get(config(state).trackingSettings, `${name}.${getLanguage(state)}`) ?? "");
export const getHeaderImage = (state: RootState): string => config(state).trackingSettings?.headerImage ?? "";
export const getTrackingSettingButtonText = (state: RootState): MultiLanguageText =>
  config(state).trackingSettings?.buttonText ?? emptyRecord;

// ---- tutorials and introductions ----

export const getTrackerTutorials = setting("trackerTutorials", emptyRecord);
export const getTrackerTutorialConfig = setting("trackerTutorialConfig", emptyRecord);
export const getTrackerTutorialsDeviceReadCustKey = (state: RootState, device: TrackerDevice): string =>
  config(state).trackerTutorials?.[device]?.readCustStateKey ?? "";
export const getTrackSyncPageConfig = (state: RootState, device: TrackerDevice): TrackerSyncPage =>
  config(state).trackerTutorials?.[device]?.trackerSyncPage ?? emptyRecord;

const introduction =
  (name: keyof NonNullable<AktivoConfig["introModal"]>) =>
  (state: RootState): IntroModalConfig =>
    config(state).introModal?.[name] ?? emptyRecord;

export const getJovGoalNewUserIntroModal = introduction("jovGoalNewUser");
export const getJovGoalExistsUserIntroModal = introduction("jovGoalExistsUser");
export const getWellnessCompanionUserIntroModal = introduction("wellnessCompanionUser");

// ---- switches ----

export const getGoogleFitCloudSyncEnabled = setting("googleFitCloudSyncEnabled", false);
export const getDisableTrackerList = setting("disableTrackerList", false);
export const getAktivoDebugInSetting = setting("aktivoDebugInSetting", false);
export const getTrackerRedirectInNewTabRegex = setting("trackerRedirectInNewTabRegex", emptyList);
