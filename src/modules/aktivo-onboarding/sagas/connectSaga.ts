// Connects a source: the phone's own by its questions, a partner's on his page. However that ends, the source shows how
// it is.
import { all, call, put, select, take } from "typed-redux-saga";
import { pop } from "@/framework/navigation/navigationService";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { openInAppBrowser } from "@/platform/inAppBrowser";
import { androidApiLevel, os } from "@/platform/os";
import * as tracker from "@/platform/tracker";
import { openIfPossible } from "@/src/utils/openIfPossible";
import * as actions from "../actions/aktivoActions";
import { answerInTime, inOwnAccount } from "../answerInTime";
import { getGoogleFitCloudSyncEnabled } from "../configSelectors";
import { logger } from "../logger";
import { getDeviceConfig } from "../selectors";
import type { TrackerDevice } from "../types";
import { showRedirectSettingAlert } from "./alerts";
import { setupAktivo } from "./setupSaga";
import { checkOtherDevicesConnected, isAndroidPermissionGranted, isIOSPermissionGranted } from "./statusSaga";

function* fail(what: string, error: unknown) {
  logger.error(`${what}: ${error}`);
  yield* put(actions.aktivoCallFailure("EXP-A01"));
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
export function* connectAppleHealth() {
  const outcome = yield* askForAppleHealth();
  const isConnected = yield* isIOSPermissionGranted();
  if (isConnected) yield* put(actions.syncAktivoRequest());
  if (outcome === "refused" || (!isConnected && !outcome)) yield* showRedirectSettingAlert();
}

/** Android 10 and later: the app asks for activities once, and for Google Fit as often as it likes. */
function* mayAskForGoogleFit() {
  const { newAttempt } = yield* select(getDeviceConfig, "GoogleFit");
  const hasGoogleFit = yield* call(tracker.isGoogleFitPermissionGranted);
  const hasActivity = yield* call(tracker.isActivityRecognitionPermissionForAndroidQGranted);
  if (androidApiLevel() < 29) return true;
  if (!hasActivity && !(newAttempt && !hasGoogleFit)) return false;
  yield* put(actions.aktivoDeviceConnectAttempt({ device: "GoogleFit" }));
  yield* call(tracker.requestActivityRecognitionPermissionForAndroidQ);
  return true;
}

function* showGoogleFit() {
  if (yield* isAndroidPermissionGranted()) yield* put(actions.syncAktivoRequest());
}

function* askForGoogleFit() {
  yield* call(tracker.requestGoogleFitPermission);
  yield* showGoogleFit();
}

/** The settings screen tells when Google Fit is connected. It may know before the tracker has its answer. */
function* goOnToCloudLink() {
  yield* all([take(actions.googlePermissionRequestCompleted), call(askForGoogleFit)]);
  const page = { host: "aktivo-onboarding/tracker-sync", query: { deviceType: "GoogleFitCloud" } };
  openIfPossible(deepLinkFormat(page), "app");
}

export function* connectGoogleFit() {
  try {
    if (!(yield* mayAskForGoogleFit())) {
      logger.info("Google Fit needs the phone's settings");
      yield* showGoogleFit();
      yield* showRedirectSettingAlert();
      return;
    }
    yield* (yield* select(getGoogleFitCloudSyncEnabled)) === true ? goOnToCloudLink() : askForGoogleFit();
  } catch (error) {
    yield* showGoogleFit();
    yield* fail("Connect Google Fit error", error);
  }
}

// ---- partners ----

async function findSignIn(platform: tracker.DevicePlatform): Promise<tracker.DeviceAuth> {
  const signIn = await answerInTime(() => inOwnAccount(() => tracker.getDeviceAuthURL(platform)));
  if (!signIn?.authWebURL) throw new Error(`There is no sign-in for ${platform}`);
  return signIn;
}

/** The page tells how it has ended. */
export function* connectDeviceSaga(device: "Fitbit" | "Garmin") {
  try {
    const signIn = yield* call(() => findSignIn(device === "Fitbit" ? "fitbit" : "garmin"));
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
    yield* put(actions.connectFailure({ device }));
    yield* fail(`Connect ${device} error`, error);
  }
}

/** The invitation to the cloud link closes either way: failures show on the settings screen below it. */
async function leaveInvitation(componentId: string | undefined): Promise<tracker.DeviceAuth> {
  try {
    return await findSignIn("googlefitcloud");
  } finally {
    if (componentId) await pop(componentId).catch(() => undefined);
  }
}

export function* connectGoogleFitCloudSaga(componentId?: string) {
  try {
    const { authWebURL, redirectURLSuccess } = yield* call(leaveInvitation, componentId);
    yield* call(openInAppBrowser, authWebURL, redirectURLSuccess);
    yield* checkOtherDevicesConnected();
  } catch (error) {
    yield* put(actions.connectFailure({ device: "GoogleFitCloud" }));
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

/** On the other system a phone's source has nothing to ask. It only shows that it isn't connected. */
export function* connect(device: TrackerDevice, trackerSetupScreenComponentId?: string) {
  if (device === "AppleHealth") yield* os() === "ios" ? connectAppleHealth() : isIOSPermissionGranted();
  else if (device === "GoogleFit") yield* os() === "android" ? connectGoogleFit() : isAndroidPermissionGranted();
  else if (device === "GoogleFitCloud") yield* connectGoogleFitCloudSaga(trackerSetupScreenComponentId);
  else yield* connectDeviceSaga(device);
}

export function* connectRequestSaga({ payload }: ReturnType<typeof actions.connectDevice>) {
  if (payload?.device) yield* connect(payload.device, payload.trackerSetupScreenComponentId);
}
