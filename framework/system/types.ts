// Types of the system's state: configurations, device data and navigation.
import type { Origin } from "@/platform/links/links";
import type { FeatureConfig } from "../state";

// ---- configurations ----

export interface EntryPoint {
  module?: string;
  /** The default is "beforeLogin". */
  screen?: string;
}

/** Names the features to load, their settings and the first screen. */
export interface ModuleConfig {
  /**
   * Must change with the content. The app ignores a configuration without a version, or with the present one, unless
   * its `status` is invalid.
   */
  version?: string;
  status?: string;
  /** The order of the keys is the load order and the order of the tabs. */
  modules?: Readonly<Record<string, FeatureConfig | null | undefined>>;
  entryPoint?: EntryPoint;
}

/** Information on a newer version of the app. Titles and messages are by language. */
export interface UpgradeInfo {
  statusCode?: string;
  /** How long the upgrade page stays away after the customer has postponed the upgrade, in seconds. */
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
  /** The contacts by their labels. */
  cs?: Record<string, { text?: string; deeplink?: string }> | null;
}

export interface SystemStatus {
  /** "MAINTENANCE" while the service is unavailable. */
  status?: string;
  en?: MaintenanceText;
  zh?: MaintenanceText;
}

export interface SystemStatusReply {
  appVersion?: UpgradeInfo;
  systemStatus?: SystemStatus;
}

interface CachedCopy {
  /** The app version that has written the cache. */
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
  /** "5" means Macau. */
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
  /** The services that the policy includes. */
  features?: string[];
}

/** The customer's record, which arrives with their configuration. */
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

/** Pictures of the chat's persona: asset keys or addresses. */
export interface Avators {
  chatBotHomeIcon?: string;
  chatBotIcon?: string;
  discliamerIcon?: string;
  errorMessageIcon?: string;
  chatBotHeaderIcon?: string;
}

/** The kinds of policies for which a feature is available. */
export interface FeatureLobs {
  feature: string;
  lobs: string[];
}

export interface UserConfig extends SystemStatusReply, CachedCopy {
  moduleConfig?: ModuleConfig;
  consumerLogin?: ConsumerLogin;
  featureList?: FeatureLobs[];
  /** Settings for web pages. */
  preloadWebModuleConfig?: { modules?: Readonly<Record<string, unknown>> };
  avators?: { avators?: Avators; pagoraUrl?: string; speechBubbleUrl?: string };
}

export interface SystemConfig extends FeatureConfig {
  reqHeaderXRequestedWith?: string;
  appVersionUpgrade?: Record<string, unknown>;
  vimoPhoto?: string;
  systemDomain?: string;
  /** How long the app waits before it asks for a permission again, in seconds. */
  requestPermissionSnoozeeTime?: { notification?: number; biometric?: number };
  fetchRetryCount?: number;
  /** In seconds. The last entry applies to all further retries. */
  fetchRetryDelay?: readonly number[];
  fetchConnectionTimeout?: number;
}

// ---- speech bubbles ----

/** A speech bubble, with the field names of the content service. */
export interface SpeechBubbleItem {
  /** A regular expression for the pages on which the bubble may show. */
  pageID?: string;
  startDate?: string;
  bubbleSwitch?: boolean;
  /** Weekdays. 0 is Sunday. */
  occasionDay?: number[];
  /** For example "0900-1800". */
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

/** A link that opens after the sign-in or the PIN. */
export interface Destination {
  target?: string;
  queue?: string;
  mode?: string;
  /** The link's origin, which decides what it may do. */
  origin?: Origin;
}

export interface Failure {
  error?: unknown;
}

/** The tabs' screen names by module. */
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
  /** True after a correct PIN, fingerprint or face, until the app locks. */
  unlocked: boolean;
}

export interface NavigationState {
  topBarTitle: string;
  /** The modules of the tabs, in their order. */
  tabList: readonly string[];
  tabListLength?: number;
  showBackdrop: boolean;
  showTabs: boolean;
  /** The path of the last screen view. */
  screenId: string;
  previousScreenId: string;
  /** The open screens and web pages, in the order of opening. */
  screenIdStack: string[];
  isFullScreen: boolean;
  isTurnOnAppUpdatePage: boolean;
  newScreenIdStackByTab: Record<number, string[]>;
  selectedTabIndex: number;
  unselectedTabIndex: number | null;
  componentId: string;
  isSwitchingTabs?: boolean;
}

/** Saved on the device: errors of the last start, and the answers about notifications. */
export interface AppSlice {
  buildNumber: string;
  systemStatusError: Failure;
  appConfigError: Failure;
  appConfig: object;
  androidBackToExit: boolean;
  /** The complete action of the last failed start. */
  appStartError: { type: string; payload?: unknown } | null;
  error: unknown;
  isRequestedOSNotification: boolean;
  requestNotificationPermissionTimestamp?: string;
}

/** Saved on the device: data about the device and the build. */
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
