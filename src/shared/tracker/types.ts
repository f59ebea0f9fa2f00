// The activity tracker's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { TrackerDevice } from "./devices";

export type { TrackerDevice } from "./devices";

type ByLanguage<T = string> = Readonly<Record<string, T>>;

// ---- settings ----

/** The texts of an alert. Each alert uses only some of the buttons. */
export interface AlertTexts {
  title?: string;
  content?: string;
  error?: string;
  yes?: string;
  no?: string;
  close?: string;
  ok?: string;
}

interface TutorialStep {
  heading?: MultiLanguageText;
  content?: MultiLanguageText;
}

/** The screen that offers the cloud link of Google Fit. */
export interface TrackerSyncPage {
  /** A key of the feature's own pictures, or the address of another one. */
  image?: string;
  title?: ByLanguage;
  content?: ByLanguage;
  ctaButtonTitle?: ByLanguage;
}

/** The tutorial for setting up a source. */
export interface TrackerTutorial {
  header?: MultiLanguageText;
  videoId?: MultiLanguageText;
  notes?: MultiLanguageText;
  steps?: readonly TutorialStep[];
  /** The tutorial's id in the customer's read state. */
  readCustStateKey?: string;
  /** Asks the customer first if the partner may have their data. */
  thirdPartyAlertEnabled?: boolean;
  trackerSyncPage?: TrackerSyncPage;
}

/** Button labels that all tutorials share. */
interface TrackerTutorialConfig {
  skipLabel?: MultiLanguageText;
  skipBtn?: MultiLanguageText;
  setupBtn?: MultiLanguageText;
}

export interface IntroSection {
  image?: string;
  beforeTitle?: ByLanguage;
  title?: ByLanguage;
  subtitle?: ByLanguage;
  content?: ByLanguage;
}

/** An introduction for customers who haven't accepted the terms of the tracker or of the step bonus. */
export interface IntroModalConfig {
  sections?: readonly IntroSection[];
  buttonOneText?: ByLanguage;
  buttonOneDeeplink?: string | LinkTemplate;
  buttonTwoText?: ByLanguage;
  buttonTwoDeeplink?: string | LinkTemplate;
}

interface TrackingSettings {
  headerImage?: string;
  buttonText?: MultiLanguageText;
  /** The screen's other texts, by language, or lists of them. */
  [name: string]: unknown;
}

export interface ProgrammeLinks {
  aktivoTncDeeplink?: LinkTemplate;
  myWellnessRuleDeeplink?: LinkTemplate;
  jovGoalRuleDeeplink?: LinkTemplate;
  agreeTncDeeplink?: LinkTemplate;
  trackerConnectSuccessDeeplink?: LinkTemplate;
  myWellnessDeeplink?: LinkTemplate;
  jovGoalDeeplink?: LinkTemplate;
  activitySummaryDeeplink?: LinkTemplate;
  myChallengeDeeplink?: LinkTemplate;
}

export interface AktivoConfig extends FeatureConfig {
  getAktivoTokenPath?: string;
  aktivoUpdateProfilePath?: string;
  muleHKLoginPath?: string;
  muleHKRegistrationPath?: string;
  /** Opens the wellness web app. "${endUserJwt}" is the placeholder for its token. */
  aktivoRevampLink?: LinkTemplate;
  confidentialityLink?: string;
  challengeNewLink?: string;
  challengeNewCreateTeamLink?: string;
  challengeNewJoinTeamLink?: string;
  challengeNewJoinChallengeLink?: string;
  challengeNewViewRankingLink?: string;
  challengeNewTeamChallengeTrackerDialogLink?: string;
  aktivoDeepLink?: string;
  deeplinks?: ProgrammeLinks;
  errorAlert?: ByLanguage<AlertTexts>;
  trackerChangeAlert?: ByLanguage<AlertTexts>;
  trackerGoogleFitDisconnectAlert?: ByLanguage<AlertTexts>;
  redirectSettingAlert?: ByLanguage<AlertTexts>;
  redirectSettingAlertAndroid?: ByLanguage<AlertTexts>;
  tracker?: Partial<Record<"apple" | "google" | "fitbit" | "garmin", { title?: ByLanguage }>>;
  trackingSettings?: TrackingSettings;
  trackerTutorials?: Partial<Record<TrackerDevice, TrackerTutorial>>;
  trackerTutorialConfig?: TrackerTutorialConfig;
  introModal?: Partial<Record<"jovGoalNewUser" | "jovGoalExistsUser" | "wellnessCompanionUser", IntroModalConfig>>;
  googleFitCloudSyncEnabled?: boolean;
  disableTrackerList?: boolean;
  aktivoDebugInSetting?: boolean;
  /** Patterns for partners' pages that only the phone's browser can show. */
  trackerRedirectInNewTabRegex?: readonly string[];
}

// ---- state ----

export interface DeviceStatus {
  /** True before the first response, and while the source is being connected or disconnected. */
  loading: boolean;
  /** True while the source is being connected or disconnected. Status updates don't end that. */
  isBusy?: boolean;
  connected: boolean;
  revoked: boolean;
  /** True until the app has requested the permission for the first time. */
  newAttempt: boolean;
  /** Only for Google Fit: true if the phone has it. */
  isPlayStorePackageInstalled?: boolean;
}

/** The credentials for the tracker vendor's service. */
export interface AktivoCredentials {
  aktivoUserId: string;
  accessToken: string;
  refreshToken: string;
}

/** The terms that the customer has accepted, according to the consent document. */
export interface AgreedTerms {
  agreedAktivoTnc: boolean;
  /** True if the customer has accepted them for at least one policy. */
  agreedJovGoalTnc: boolean;
  /** True if the customer has a policy of the step-bonus programme. */
  hasJovGoal: boolean;
}

export interface AktivoState extends AktivoCredentials, AgreedTerms, Partial<Record<TrackerDevice, DeviceStatus>> {
  /** True if the tracker has started. */
  isInit: boolean;
  /** True if the customer is signed in to the tracker vendor's service. */
  isAuth: boolean;
  /** True if the terms could be read. Undefined until the first check has ended. */
  checkedCustomerState?: boolean;
  checkedCustomerStateError: boolean;
  expiresIn: number;
  /** The consents from the last successful check. */
  disclaimerCustomerState: ConsentDocument;
  /** The id of the settings screen. */
  componentId?: string;
  /** The watch whose partner's page was opened last. */
  chosenWatch?: TrackerDevice;
}

export interface AktivoPersistState {
  lastSyncTime: string;
  aktivoUserId: string;
}

/** The connection to the phone's own steps. It outlives the sign-out, like the phone's permission for them. */
export interface PhoneState {
  /** The hashed id of the account that the phone's own steps are connected to. */
  owner: string;
}

export interface CredentialState {
  validicInfo: Readonly<Record<string, unknown>>;
}

declare module "@/framework/state" {
  interface RootState {
    "aktivo-onboarding"?: { config?: AktivoConfig; aktivo?: AktivoState };
  }
  interface PersistedState {
    aktivoPersist?: AktivoPersistState;
    aktivoPhone?: PhoneState;
    "aktivo-onboarding-credential"?: CredentialState;
  }
}
