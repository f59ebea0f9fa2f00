// Returns the app's runtime state. Defaults only replace missing fields, so a selector can return null.
import type { Origin } from "@/platform/links/links";
import { emptyList, emptyRecord } from "../empty";
import type { RootState } from "../state";
import type { PreLoginConfig, SystemState, TabScreens, UserConfig } from "./types";

/**
 * Builds a selector for one field of the innermost `system` object. Optional chaining covers the
 * time before either slice exists, so the selectors can be called at any moment. The default is
 * captured once, so repeated calls return the same object or list and don't look like a change to
 * code that compares by reference.
 */
const read =
  <K extends keyof SystemState, Default>(field: K, missing: Default) =>
  (state: RootState): SystemState[K] | Default => {
    const value = state.system?.system?.[field];
    // Compares with undefined instead of using `??`, because null is a valid stored value for
    // several fields. With `avators` stored as null, `getAvators` returns null and not the empty
    // record, so its callers must handle both.
    return value === undefined ? missing : value;
  };

/**
 * Counts as connected until the state says otherwise, so a start without stored state isn't
 * treated as offline.
 */
export const isConnected = read("isConnected", true);
export const getConnectionType = read("connectionType", "none");

// Start, PIN and sign-out
export const getAppInitDone = read("appInit", false);
export const getIsSigningOut = read("isSigningOut", false);
export const getIsNewLoginSession = read("isNewLoginSession", false);
export const getPasscodeAuthorizing = read("passcodeAuthorizing", false);
/**
 * Reads `passcodePass`, whereas `getIsUnlocked` reads the separate lock slice. The two can differ,
 * so don't use this flag to decide whether features may show.
 */
export const getPassedPasscode = read("passcodePass", false);
/** Returns true if the customer's features may load and be shown. */
export const getIsUnlocked = (state: RootState): boolean => state.system?.lock?.unlocked ?? false;
/**
 * Null stands both for a missing field and for a stored null. Check for it before calculating with
 * the time; the same goes for the background time.
 */
export const getForegroundTime = read("foregroundTime", null);
export const getBackgroundTime = read("backgroundTime", null);
export const getIsUserRespondedNotiPermission = read("isUserRespondedNotiPermission", false);
export const getIsUserRespondedBiometricPermission = read("isUserRespondedBiometricPermission", false);

// The flags that show or hide the loading overlay
export const getIsPerformingBeforeLoginRedirect = read("isPerformingBeforeLoginRedirect", false);
export const getIsPerformingDeeplinkToDeeplink = read("isPerformingDeeplinkToDeeplink", false);
export const getIsAutoRedirecting = read("isAutoRedirecting", false);
export const getIsQueueItWebviewOpened = read("isQueueItWebviewOpened", false);
export const getIsQueueItSilent = read("isQueueItSilent", false);

// Links and the waiting room
export const getDeepLink = read("deepLink", null);
/** Returns the origin of `url` if it's the pending link, and undefined for any other. */
export const getDeepLinkOrigin = (state: RootState, url: string): Origin | undefined =>
  (getDeepLink(state) === url && state.system?.system?.deepLinkOrigin) || undefined;
export const getDestination = read("destination", null);
export const getInitialPreloginBannerUid = read("initialPreloginBannerUid", null);
export const getIsLoadingQueueIt = read("isLoadingQueueIt", false);
export const getQueueItCampaignToken = read("queueItCampaignToken", "");
/**
 * The same function under a second name, so both names give the same result. The service token
 * below has two names as well.
 */
export const getCampaignQueueToken = getQueueItCampaignToken;
export const getQueueItServiceToken = read("queueItServiceToken", "");
export const getServiceQueueToken = getQueueItServiceToken;

// The chat's pictures and bubbles
export const getAvators = read("avators", emptyRecord);
export const getSpeechBubbleList = read("speechBubbleList", emptyList);
export const getFetchedClosedSpeechBubbleCustState = read("fetchedClosedSpeechBubbleCustState", false);
export const getClosedSpeechBubbleCustState = read("closedSpeechBubbleCustState", emptyRecord);
/**
 * Needs two defaults: the selector above covers a missing record, and `??` covers a record without
 * a list. The record itself must not be null, since `read` would pass that on.
 */
export const getClosedSpeechBubble = (state: RootState) =>
  getClosedSpeechBubbleCustState(state).closedSpeechBubble ?? emptyList;

// The public configuration
export const getCancelAppUpgrade = read("cancelAppUpgrade", null);
export const getFetchTime = read("fetchTime", null);
export const getSupportInfo = read("supportInfo", null);
export const getSystemStatusError = read("systemStatusError", null);
/**
 * The annotation hides the union with the empty record from callers. This works because every
 * field of `PreLoginConfig` is optional. A required field would make the default break the type's
 * promise.
 */
export const getPreLoginConfig: (state: RootState) => PreLoginConfig = read("preLoginConfig", emptyRecord);
export const getAppInfo = getPreLoginConfig;
export const getPreLoginModuleConfig = (state: RootState) => getPreLoginConfig(state).moduleConfig ?? emptyRecord;
/**
 * Goes through the same helper as configurations that were just fetched, so a missing version is
 * "" in both cases and the two can be compared directly.
 */
export const getPreLoginModuleConfigVersion = (state: RootState) => selectModuleConfigVersion(getPreLoginConfig(state));
export const getPreLoginModuleConfigStatus = (state: RootState) => selectModuleConfigStatus(getPreLoginConfig(state));
export const getAppVersion = (state: RootState) => getPreLoginConfig(state).appVersion ?? emptyRecord;
/**
 * Has no default, unlike its neighbours: the result is undefined until a configuration with a
 * system status is stored. `selectSystemStatus` gives the status text instead.
 */
export const getSystemStatus = (state: RootState) => getPreLoginConfig(state).systemStatus;

// The customer's configuration
export const getTabs: (state: RootState) => Partial<TabScreens> = read("tabs", emptyRecord);
export const getPostLoginConfig: (state: RootState) => UserConfig = read("postLoginConfig", emptyRecord);
export const getPostLoginModuleConfig = (state: RootState) => getPostLoginConfig(state).moduleConfig ?? emptyRecord;
export const getPostLoginModuleConfigVersion = (state: RootState) =>
  selectModuleConfigVersion(getPostLoginConfig(state));
export const getPostLoginFeatureList = (state: RootState) => getPostLoginConfig(state).featureList ?? emptyList;
export const getPreloadWebModuleConfig = (state: RootState) =>
  getPostLoginConfig(state).preloadWebModuleConfig?.modules ?? emptyList;
/**
 * The empty record only replaces the customer's record as a whole. Fields such as `profile` and
 * `policies` can still be missing from a record that has arrived.
 */
export const getCustomerLogin = (state: RootState) => getPostLoginConfig(state).consumerLogin ?? emptyRecord;

// For configurations that were just fetched or read from a cache

type AnyConfig = PreLoginConfig | UserConfig | null | undefined;

/** Returns the app version that has written the cache. */
export const selectDeviceVersion = (config: AnyConfig): string => config?.deviceVersion ?? "";

/**
 * Accepts a configuration that is null or incomplete. A `moduleConfig` with version "7" gives "7",
 * while null, {} and a `moduleConfig` without a version all give "", so the result can't tell
 * these three apart.
 */
export function selectModuleConfigVersion(config: AnyConfig): string {
  return config?.moduleConfig?.version ?? "";
}

export function selectModuleConfigStatus(config: AnyConfig): string {
  return config?.moduleConfig?.status ?? "";
}

/**
 * Returns the inner text, not the object that `getSystemStatus` returns: { systemStatus: { status:
 * "MAINTENANCE" } } gives "MAINTENANCE".
 */
export const selectSystemStatus = (config: AnyConfig): string => config?.systemStatus?.status ?? "";
