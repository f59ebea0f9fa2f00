// Connects a source: the phone's own by its questions, a partner's on his page. However that ends, the source shows how
// it is.
import { all, call, put, type SagaGenerator, select } from "typed-redux-saga";
import { pop } from "@/framework/navigation/navigationService";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { androidApiLevel, os } from "@/platform/device/os";
import { openInAppBrowser } from "@/platform/links/inAppBrowser";
import { findOpen } from "@/platform/navigation/navigation";
import * as tracker from "@/platform/vendors/tracker";
import { getGoogleFitCloudSyncEnabled } from "@/src/shared/tracker/configSelectors";
import { getDeviceConfig } from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";
import { openIfPossible } from "@/src/utils/openIfPossible";
import * as actions from "../actions/aktivoActions";
import { definition } from "../definition";
import { logger } from "../logger";
import { inOwnAccount } from "../ownAccount";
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
  whileBusy,
} from "./statusSaga";
import { ensureTermsAccepted } from "./termsSaga";

function* fail(what: string, error: unknown, errorCode = "EXP-A01") {
  logger.error(`${what}: ${error}`);
  yield* put(actions.aktivoCallFailure(errorCode, true));
}

// ---- the phone's own sources ----

/** Asks for what isn't answered yet. Gives what went wrong, if anything did. */
function* askForAppleHealth() {
  let outcome: "" | "failed" | "refused" = "";
  try {
    yield* call(tracker.requestHealthData);
  } catch (error) {
    outcome = "failed";
    yield* fail("Request health data error", error);
  }
  try {
    yield* call(tracker.requestFitness);
  } catch (error) {
    logger.error(`Request fitness error: ${error}`);
    outcome ||= "refused";
  }
  return outcome;
}

/** iOS asks once. After that only the phone's settings help, and the customer is told so at each attempt. */
function* connectAppleHealth() {
  const outcome = yield* askForAppleHealth();
  if (outcome !== "failed") yield* setPhoneOwner();
  const isConnected = yield* isIOSPermissionGranted();
  if (isConnected) yield* put(actions.syncAktivoRequest());
  if (outcome === "refused" || (!isConnected && !outcome)) yield* showRedirectSettingAlert();
}

/** Android 10 and later: the app asks for activities once, and for Google Fit as often as it likes. */
function* mayAskForGoogleFit() {
  const { newAttempt } = yield* select(getDeviceConfig, "GoogleFit");
  const hasGoogleFit = yield* call(withTrackerTimeout, tracker.isGoogleFitPermissionGranted);
  const hasActivity = yield* call(withTrackerTimeout, tracker.isActivityRecognitionPermissionForAndroidQGranted);
  if (androidApiLevel() < 29) return true;
  if (!hasActivity && !(newAttempt && !hasGoogleFit)) return false;
  yield* put(actions.aktivoDeviceConnectAttempt({ device: "GoogleFit" }));
  yield* call(tracker.requestActivityRecognitionPermissionForAndroidQ);
  return true;
}

function* showGoogleFit() {
  const isConnected = yield* isAndroidPermissionGranted();
  if (isConnected) yield* put(actions.syncAktivoRequest());
  return isConnected;
}

/** His account in the cloud can follow. */
function* askForGoogleFit() {
  yield* call(tracker.requestGoogleFitPermission);
  yield* setPhoneOwner();
  if (!(yield* showGoogleFit()) || !(yield* select(getGoogleFitCloudSyncEnabled))) return;
  const page = { host: "aktivo-onboarding/tracker-sync", query: { deviceType: "GoogleFitCloud" } };
  openIfPossible(deepLinkFormat(page), "app");
}

function* connectGoogleFit() {
  try {
    if (!(yield* mayAskForGoogleFit())) {
      logger.info("Google Fit needs the phone's settings");
      yield* setPhoneOwner();
      yield* showGoogleFit();
      yield* showRedirectSettingAlert();
      return;
    }
    yield* askForGoogleFit();
  } catch (error) {
    yield* showGoogleFit();
    yield* fail("Connect Google Fit error", error);
  }
}

// ---- partners ----

async function findSignIn(platform: tracker.DevicePlatform): Promise<tracker.DeviceAuth> {
  const signIn = await withTrackerTimeout(() => inOwnAccount(() => tracker.getDeviceAuthURL(platform)));
  if (!signIn?.authWebURL) throw new Error(`There is no sign-in for ${platform}`);
  return signIn;
}

/** It can have stayed on another tab. */
function* closeEarlierPage() {
  const page = findOpen(`${definition.moduleName}/${AKTIVO_WEB_VIEW_SCREEN_NAME}`);
  if (page) yield* call(pop, page);
}

/** The page tells how it has ended. The other watch may have been connected in the phone's browser meanwhile. */
function* connectDeviceSaga(device: "Fitbit" | "Garmin") {
  try {
    const platform = device === "Fitbit" ? "fitbit" : "garmin";
    const { signIn } = yield* all({ signIn: call(() => findSignIn(platform)), others: checkOtherDevicesConnected() });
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
    yield* fail(`Connect ${device} error`, error);
  }
}

/** The invitation closes last: who has left it doesn't wait for the partner's page any more. */
function* connectGoogleFitCloudSaga(componentId?: string) {
  try {
    const { authWebURL, redirectURLSuccess } = yield* call(() => findSignIn("googlefitcloud"));
    yield* call(openInAppBrowser, authWebURL, redirectURLSuccess);
    yield* put(actions.fetchConnectInfo());
    if (componentId) yield* call(pop, componentId);
  } catch (error) {
    yield* fail("Connect Google Fit cloud error", error);
  }
}

/** A connected watch also brings the tracker up to date. */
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

// ---- all of them ----

/** Holds for every road to a connection: the settings screen, a tutorial, a link. */
function* isReady(device: TrackerDevice) {
  if (!(yield* ensureTermsAccepted())) return false;
  const failure = yield* ensureSignedIn();
  if (failure) yield* fail(`Connect ${device} error`, "The tracker isn't signed in", failure);
  return !failure;
}

/** On the other system a phone's source has nothing to ask. It only shows that it isn't connected. */
function* connect(device: TrackerDevice, trackerSetupScreenComponentId?: string): SagaGenerator<void> {
  if (!(yield* isReady(device))) return;
  if (device === "AppleHealth") yield* os() === "ios" ? connectAppleHealth() : isIOSPermissionGranted();
  else if (device === "GoogleFit") yield* os() === "android" ? connectGoogleFit() : isAndroidPermissionGranted();
  else if (device === "GoogleFitCloud") yield* connectGoogleFitCloudSaga(trackerSetupScreenComponentId);
  else yield* connectDeviceSaga(device);
}

export function* connectRequestSaga({ payload }: ReturnType<typeof actions.connectDevice>) {
  const { device, trackerSetupScreenComponentId } = payload ?? {};
  if (device) yield* whileBusy(device, connect(device, trackerSetupScreenComponentId));
}
