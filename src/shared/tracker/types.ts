// The activity tracker's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { TrackerDevice } from "./devices";

export type { TrackerDevice } from "./devices";

type ByLanguage<T = string> = Readonly<Record<string, T>>;

// ---- settings ----

/** The texts of an alert. Which buttons it has depends on what it asks. */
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

/** Invites to the cloud link of Google Fit. */
export interface TrackerSyncPage {
  /** One of the feature's own pictures, or an address. */
  image?: string;
  title?: ByLanguage;
  content?: ByLanguage;
  ctaButtonTitle?: ByLanguage;
}

/** How a source is set up. */
export interface TrackerTutorial {
  header?: MultiLanguageText;
  videoId?: MultiLanguageText;
  notes?: MultiLanguageText;
  steps?: readonly TutorialStep[];
  /** Under this id the customer's read state knows whether he has read it. */
  readCustStateKey?: string;
  /** He's asked first whether the partner may have his data. */
  thirdPartyAlertEnabled?: boolean;
  trackerSyncPage?: TrackerSyncPage;
}

/** What the buttons of all tutorials say. */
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

/** Introduces the tracker to customers who haven't accepted its terms. */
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
  /** The page's other texts: one for each language, or a list of such. */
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
  /** Opens the wellness web app. "${endUserJwt}" stands for its token. */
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
  /** Partners' pages that only the phone's browser can show. */
  trackerRedirectInNewTabRegex?: readonly string[];
}

// ---- state ----

export interface DeviceStatus {
  /** No answer yet, or a connection is being made. */
  loading: boolean;
  /** It's being connected or disconnected. News of its state don't end that. */
  isBusy?: boolean;
  connected: boolean;
  revoked: boolean;
  /** The customer hasn't been asked for permission yet. */
  newAttempt: boolean;
  /** Google Fit alone: whether the phone has it. */
  isPlayStorePackageInstalled?: boolean;
}

/** Signs the tracker in on its platform. */
export interface AktivoCredentials {
  aktivoUserId: string;
  accessToken: string;
  refreshToken: string;
}

/** What the consent document says of the terms. */
export interface AgreedTerms {
  agreedAktivoTnc: boolean;
  /** For one policy at least. */
  agreedJovGoalTnc: boolean;
  /** The customer has a policy of the programme. */
  hasJovGoal: boolean;
}

export interface AktivoState extends AktivoCredentials, AgreedTerms, Partial<Record<TrackerDevice, DeviceStatus>> {
  /** The tracker was started. */
  isInit: boolean;
  /** It's signed in on its platform. */
  isAuth: boolean;
  /** Whether the terms could be read. Unset before the first check has ended. */
  checkedCustomerState?: boolean;
  checkedCustomerStateError: boolean;
  expiresIn: number;
  /** The consents as the last good check has read them. */
  disclaimerCustomerState: ConsentDocument;
  /** Of the settings screen. */
  componentId?: string;
  /** To whose partner the customer was led last. */
  chosenWatch?: TrackerDevice;
}

export interface AktivoPersistState {
  lastSyncTime: string;
  aktivoUserId: string;
}

/** This outlives the sign-out, as the phone's permission does. */
export interface PhoneState {
  /** The account whose customer has connected the phone's own steps, as a hash. */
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
