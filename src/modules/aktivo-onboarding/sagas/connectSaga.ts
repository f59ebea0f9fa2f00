// Connects a source: the phone's own with permission prompts, a watch on its partner's page. Updates the status of the
// phone's own source afterwards, even if a permission request fails.
import { all, call, put, type SagaGenerator, select } from "typed-redux-saga";
import { pop } from "@/framework/navigation/navigationService";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { androidApiLevel, os } from "@/platform/device/os";
import { openInAppBrowser } from "@/platform/links/inAppBrowser";
import { findOpenScreenId } from "@/platform/navigation/navigation";
import * as tracker from "@/platform/vendors/tracker";
import { getGoogleFitCloudSyncEnabled } from "@/src/shared/tracker/configSelectors";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import { openIfPossible } from "@/src/utils/openIfPossible";
import * as actions from "../actions/aktivoActions";
import { definition } from "../definition";
import { logger } from "../logger";
import { withOwnAccount } from "../ownAccount";
import { AKTIVO_WEB_VIEW_SCREEN_NAME } from "../screenNames";
import { withTrackerTimeout } from "../withTrackerTimeout";
import { showRedirectSettingAlert } from "./alerts";
import { disconnectOtherWatch } from "./disconnectSaga";
import { setupAktivo } from "./setupSaga";
import { ensureSignedIn } from "./signInSaga";
import {
  checkOtherDevicesConnected,
  isAndroidPermissionGranted,
  isIOSPermissionGranted,
  setPhoneOwner,
  withSourceSpinner,
} from "./statusSaga";
import { ensureTermsAccepted } from "./termsSaga";

function* reportFailure(what: string, error: unknown, errorCode = "EXP-A01") {
  logger.error(`${what}: ${error}`);
  yield* put(actions.aktivoCallFailure(errorCode, true));
}

// ---- the phone's own sources ----

/** Requests the permissions that the customer hasn't decided on yet. Returns "" if nothing went wrong. */
function* requestAppleHealth() {
  let outcome: "" | "failed" | "refused" = "";
  try {
    yield* call(tracker.requestHealthData);
  } catch (error) {
    outcome = "failed";
    yield* reportFailure("Request health data error", error);
  }
  try {
    yield* call(tracker.requestFitness);
  } catch (error) {
    logger.error(`Request fitness error: ${error}`);
    outcome ||= "refused";
  }
  return outcome;
}

/**
 * Connects Apple Health. iOS asks for the permission only once. So after a refusal, or if a later attempt can't connect
 * the source, this offers to open the phone's settings.
 */
function* connectAppleHealth() {
  const outcome = yield* requestAppleHealth();
  if (outcome !== "failed") yield* setPhoneOwner();
  const isConnected = yield* isIOSPermissionGranted();
  if (isConnected) yield* put(actions.syncAktivoRequest());
  if (outcome === "refused" || (!isConnected && !outcome)) yield* showRedirectSettingAlert();
}

/**
 * Android 10 and later: requests the activity permission, but only once. Returns false if the customer has to grant it
 * in the phone's settings. Google Fit's own permission can be requested any number of times.
 */
function* requestActivityPermission() {
  const { newAttempt } = yield* select(getDeviceConfig, "GoogleFit");
  const hasGoogleFit = yield* call(withTrackerTimeout, tracker.isGoogleFitPermissionGranted);
  const hasActivity = yield* call(withTrackerTimeout, tracker.isActivityRecognitionPermissionForAndroidQGranted);
  if (androidApiLevel() < 29) return true;
  if (!hasActivity && !(newAttempt && !hasGoogleFit)) return false;
  yield* put(actions.aktivoDeviceConnectAttempt({ device: "GoogleFit" }));
  yield* call(tracker.requestActivityRecognitionPermissionForAndroidQ);
  return true;
}

function* updateGoogleFitStatus() {
  const isConnected = yield* isAndroidPermissionGranted();
  if (isConnected) yield* put(actions.syncAktivoRequest());
  return isConnected;
}

/**
 * Requests Google Fit's permission. If it's granted and the configuration allows it, offers to link the customer's
 * Google Fit account in the cloud, too.
 */
function* requestGoogleFit() {
  yield* call(tracker.requestGoogleFitPermission);
  yield* setPhoneOwner();
  if (!(yield* updateGoogleFitStatus()) || !(yield* select(getGoogleFitCloudSyncEnabled))) return;
  const page = { host: "aktivo-onboarding/tracker-sync", query: { deviceType: "GoogleFitCloud" } };
  openIfPossible(deepLinkFormat(page), "app");
}

function* connectGoogleFit() {
  try {
    if (!(yield* requestActivityPermission())) {
      logger.info("Google Fit needs the phone's settings");
      yield* setPhoneOwner();
      yield* updateGoogleFitStatus();
      yield* showRedirectSettingAlert();
      return;
    }
    yield* requestGoogleFit();
  } catch (error) {
    yield* updateGoogleFitStatus();
    yield* reportFailure("Connect Google Fit error", error);
  }
}

// ---- partners ----

async function fetchSignIn(platform: tracker.DevicePlatform): Promise<tracker.DeviceAuth> {
  const signIn = await withTrackerTimeout(() => withOwnAccount(() => tracker.getDeviceAuthURL(platform)));
  if (!signIn?.authWebURL) throw new Error(`The platform has returned no sign-in page for ${platform}`);
  return signIn;
}

/** Closes a partner's page that is still open, for example in another tab. */
function* closeEarlierPage() {
  const page = findOpenScreenId(`${definition.moduleName}/${AKTIVO_WEB_VIEW_SCREEN_NAME}`);
  if (page) yield* call(pop, page);
}

/**
 * Opens the partner's sign-in page, which reports the result itself. First checks the other watch again: the customer
 * may have connected it in the phone's browser meanwhile.
 */
function* connectDeviceSaga(device: "Fitbit" | "Garmin") {
  try {
    const platform = device === "Fitbit" ? "fitbit" : "garmin";
    const { signIn } = yield* all({
      signIn: call(() => fetchSignIn(platform)),
      others: checkOtherDevicesConnected(),
    });
    if (!(yield* disconnectOtherWatch(device))) return;
    yield* put(actions.watchChosen({ device }));
    yield* closeEarlierPage();
    const query = {
      url: signIn.authWebURL,
      method: "GET",
      isHideBottomTabs: "true",
      redirectURLError: signIn.redirectURLError,
      redirectURLSuccess: signIn.redirectURLSuccess,
      isHideTopbarCloseButton: "false",
      isHideTopbarBackButton: "true",
      device,
    };
    openIfPossible(deepLinkFormat({ host: "aktivo-onboarding/webview", query }), "app");
  } catch (error) {
    yield* reportFailure(`Connect ${device} error`, error);
  }
}

/**
 * Links the customer's Google Fit account in the cloud. `componentId` is the screen that offers this. Close it last: as
 * soon as the customer leaves it, `whileOnPage` cancels this saga.
 */
function* connectGoogleFitCloudSaga(componentId?: string) {
  try {
    const { authWebURL, redirectURLSuccess } = yield* call(() => fetchSignIn("googlefitcloud"));
    yield* call(openInAppBrowser, authWebURL, redirectURLSuccess);
    yield* put(actions.fetchConnectInfo());
    if (componentId) yield* call(pop, componentId);
  } catch (error) {
    yield* reportFailure("Connect Google Fit cloud error", error);
  }
}

/** Marks the source as connected, and repeats the whole setup. That updates all sources and uploads the steps. */
export function* connectDeviceSuccessSaga({ payload }: ReturnType<typeof actions.connectDeviceSuccess>) {
  if (!payload?.device) return;
  yield* put(actions.connectSuccess({ device: payload.device }));
  yield* setupAktivo();
}

export function* connectDeviceFailSaga({ payload }: ReturnType<typeof actions.connectDeviceFailure>) {
  if (!payload?.device) return;
  yield* put(actions.connectFailure({ device: payload.device }));
  yield* put(actions.aktivoCallFailure("EXP-A01"));
}

// ---- all sources ----

/**
 * Returns true if the customer has accepted the terms and the tracker is signed in. Needed for all connections: they
 * can start on the settings screen, in a tutorial or from a link.
 */
function* isReady(device: TrackerDevice) {
  if (!(yield* ensureTermsAccepted())) return false;
  const failure = yield* ensureSignedIn();
  if (failure) yield* reportFailure(`Connect ${device} error`, "The tracker isn't signed in", failure);
  return !failure;
}

/**
 * Connects the source. If it belongs to the other system, such as Apple Health on Android, only sets its status to "not
 * connected".
 */
function* connect(device: TrackerDevice, trackerSetupScreenComponentId?: string): SagaGenerator<void> {
  if (!(yield* isReady(device))) return;
  if (device === "AppleHealth") yield* os() === "ios" ? connectAppleHealth() : isIOSPermissionGranted();
  else if (device === "GoogleFit") yield* os() === "android" ? connectGoogleFit() : isAndroidPermissionGranted();
  else if (device === "GoogleFitCloud") yield* connectGoogleFitCloudSaga(trackerSetupScreenComponentId);
  else yield* connectDeviceSaga(device);
}

export function* connectRequestSaga({ payload }: ReturnType<typeof actions.connectDevice>) {
  const { device, trackerSetupScreenComponentId } = payload ?? {};
  if (device) yield* withSourceSpinner(device, connect(device, trackerSetupScreenComponentId));
}
