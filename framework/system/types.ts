// What the system keeps in the state: configurations from the server, what the phone reported, and where
// the customer is.
import type { Origin } from "@/platform/links/links";
import type { FeatureConfig } from "../state";

// ---- configurations ----

export interface EntryPoint {
  module?: string;
  /** "beforeLogin" when absent. */
  screen?: string;
}

/** Which features load, with their settings, and the screen that the app enters on. */
export interface ModuleConfig {
  /** Changes with the content: by it the app sees that a configuration is new. One without it never is. */
  version?: string;
  status?: string;
  /** The order of the keys is the load order and the order of the tabs. */
  modules?: Readonly<Record<string, FeatureConfig | null | undefined>>;
  entryPoint?: EntryPoint;
}

/** Upgrade advice. Titles and messages are keyed by language. */
export interface AppVersion {
  statusCode?: string;
  /** Seconds until an advised upgrade that was put off shows again. */
  reconfirmDelay?: number;
  title?: Record<string, string>;
  message?: Record<string, string>;
  url?: string;
  iosAppLink?: string;
  androidAppLink?: string;
}

export interface MaintenanceText {
  title?: string;
  content?: string;
  /** Contacts by label. */
  cs?: Record<string, { text?: string; deeplink?: string }> | null;
}

export interface SystemStatus {
  /** "MAINTENANCE" while the service is down. */
  status?: string;
  en?: MaintenanceText;
  zh?: MaintenanceText;
}

export interface SystemStatusReply {
  appVersion?: AppVersion;
  systemStatus?: SystemStatus;
}

interface CachedCopy {
  /** The app version that wrote the copy. */
  deviceVersion?: string;
  isCache?: boolean;
}

export interface PreLoginConfig extends SystemStatusReply, CachedCopy {
  moduleConfig?: ModuleConfig;
}

export interface CustomerProfile {
  englishName?: string;
  gender?: string;
  dateOfBirth?: string;
  email?: string[];
  mdmId?: string;
  mobileCountryCode?: string;
  mobileNo?: string[];
}

type YesNo = "Y" | "N";

export interface CustomerPolicy {
  policyNumber?: string;
  certificateNumber?: string;
  dependentNumber?: string;
  /** "5" stands for Macau. */
  companyCode?: string;
  entityCode?: string;
  policyCategory?: string;
  planCode?: string;
  isLapsedPolicy?: YesNo;
  isInsuredFlag?: YesNo;
  isOwnIsuredFlag?: YesNo;
  jovGoalPolicy?: YesNo;
  isTrellanProPolicyFlag?: YesNo;
  isCorvelPolicyFlag?: YesNo;
  /** The services that it brings. */
  features?: string[];
}

/** The customer's record, as it arrives with the user configuration. */
export interface ConsumerLogin {
  /** The first entry is the customer. */
  profile?: CustomerProfile[];
  lobs?: string[];
  features?: string[];
  policies?: CustomerPolicy[];
  zestraFlag?: string;
  insuredPopUpFlag?: YesNo;
  ecommEligibleFlag?: YesNo;
  profileCMS?: string[];
  servicingProfile?: string[];
  isCache?: boolean;
}

/** The pictures of the chat's persona: asset keys or addresses. */
export interface Avators {
  chatBotHomeIcon?: string;
  chatBotIcon?: string;
  discliamerIcon?: string;
  errorMessageIcon?: string;
  chatBotHeaderIcon?: string;
}

/** The lines of policies that a feature is for. */
export interface FeatureLobs {
  feature: string;
  lobs: string[];
}

export interface UserConfig extends SystemStatusReply, CachedCopy {
  moduleConfig?: ModuleConfig;
  consumerLogin?: ConsumerLogin;
  featureList?: FeatureLobs[];
  /** Settings that web pages ask for. */
  preloadWebModuleConfig?: { modules?: Readonly<Record<string, unknown>> };
  avators?: { avators?: Avators; pagoraUrl?: string; speechBubbleUrl?: string };
}

export interface SystemConfig extends FeatureConfig {
  reqHeaderXRequestedWith?: string;
  appVersionUpgrade?: Record<string, unknown>;
  vimoPhoto?: string;
  systemDomain?: string;
  /** Seconds during which a prompt isn't repeated. */
  requestPermissionSnoozeeTime?: { notification?: number; biometric?: number };
  fetchRetryCount?: number;
  /** Seconds. The last entry holds for all further retries. */
  fetchRetryDelay?: readonly number[];
  fetchConnectionTimeout?: number;
}

// ---- speech bubbles ----

/** One bubble of the content service, under the names that the service uses. */
export interface SpeechBubbleItem {
  /** A regular expression for the pages on which the bubble may show. */
  pageID?: string;
  startDate?: string;
  bubbleSwitch?: boolean;
  /** Weekdays, 0 for Sunday. */
  occasionDay?: number[];
  /** Such as "0900-1800". */
  occassionTime?: string;
  showProbability?: number | string;
  headerTitle?: string;
  content?: string;
  buttonText?: string;
  landingUrl?: string;
  buttonText2?: string;
  landingUrl2?: string;
  closeText?: string;
  appearAfterSecond?: number | string;
  dismissAfterSecond?: number | string;
  closeMode?: number | string;
  shouldShowCloseIcon?: boolean;
  lobProfile?: string;
}

export interface ClosedSpeechBubbleEntry {
  sbId: string;
  closeTime?: number;
  closeMode?: number | string;
  platform?: string;
  sbDetails?: SpeechBubbleItem;
}

export interface ClosedSpeechBubbleState {
  closedSpeechBubble?: ClosedSpeechBubbleEntry[];
}

// ---- slices ----

/** A link to open once the customer has signed in or unlocked the app. */
export interface Destination {
  target?: string;
  queue?: string;
  mode?: string;
  /** Who made the link. */
  origin?: Origin;
}

export interface Failure {
  error?: unknown;
}

/** Screen names of the tabs, by module. */
export interface TabScreens {
  home: Record<string, string[]>;
  other: Record<string, string[]>;
}

export interface SystemState {
  isSigningOut: boolean;
  isConnected: boolean;
  connectionType: string;
  cancelAppUpgrade: string | null;
  fetchTime: string | null;
  fetchList: readonly unknown[];
  version: object;
  foregroundTime: number | null;
  backgroundTime: number | null;
  deepLink: string | null;
  deepLinkOrigin: Origin | null;
  avators: Avators | null;
  error: object | null;
  systemStatusError: Failure | null;
  preLoginConfig: PreLoginConfig;
  postLoginConfig: UserConfig;
  speechBubbleList: readonly SpeechBubbleItem[];
  closedSpeechBubbleCustState: ClosedSpeechBubbleState;
  fetchedClosedSpeechBubbleCustState: boolean;
  isNewLoginSession: boolean;
  tabs: TabScreens;
  passcodeAuthorizing: boolean;
  appInit: boolean;
  passcodePass: boolean;
  queueItCampaignToken: string;
  queueItServiceToken: string;
  isLoadingQueueIt: boolean;
  destination: Destination | null;
  supportInfo: Record<string, unknown> | null;
  isPerformingBeforeLoginRedirect: boolean;
  isPerformingDeeplinkToDeeplink: boolean;
  isAutoRedirecting: boolean;
  isQueueItWebviewOpened: boolean;
  isQueueItSilent: boolean;
  initialPreloginBannerUid: string | null;
  isUserRespondedNotiPermission: boolean;
  isUserRespondedBiometricPermission: boolean;
}

export interface LockState {
  /** The passcode or the face was right since the last lock. */
  unlocked: boolean;
}

export interface NavigationState {
  topBarTitle: string;
  /** The modules of the tabs, in tab order. */
  tabList: readonly string[];
  tabListLength?: number;
  showBackdrop: boolean;
  showTabs: boolean;
  /** The screen path of the last screen view. */
  screenId: string;
  previousScreenId: string;
  /** Screens and web pages in the order they came, without those that went. */
  screenIdStack: string[];
  isFullScreen: boolean;
  isTurnOnAppUpdatePage: boolean;
  newScreenIdStackByTab: Record<number, string[]>;
  selectedTabIndex: number;
  unselectedTabIndex: number | null;
  componentId: string;
  isSwitchingTabs?: boolean;
}

/** Errors of the last start and the answers about notifications, saved on the device. */
export interface AppSlice {
  buildNumber: string;
  systemStatusError: Failure;
  appConfigError: Failure;
  appConfig: object;
  androidBackToExit: boolean;
  /** The whole action of the last failed start. */
  appStartError: { type: string; payload?: unknown } | null;
  error: unknown;
  isRequestedOSNotification: boolean;
  requestNotificationPermissionTimestamp?: string;
}

/** The device and the build, saved on the device. */
export interface DeviceInfo {
  buildNumber: string;
  uuid: string;
  applicationName: string;
  readableVersion: string;
  model: string;
  os: string;
  systemVersion: string;
  emulatorFlag: string;
  agent: string;
  version: string;
  error: null;
  appStartError: null;
  appConfigError: null;
  androidBackToExit: false;
  deviceId?: string;
  deviceBrand?: string;
  deviceFontScale?: number | string;
  appBundleId?: string;
  deviceCarrier?: string;
  clientIpAddr?: string;
}

declare module "@/framework/state" {
  interface RootState {
    system?: { config?: SystemConfig; system?: SystemState; navigation?: NavigationState; lock?: LockState };
  }
  interface PersistedState {
    app?: AppSlice;
    deviceInfo?: DeviceInfo;
  }
}
