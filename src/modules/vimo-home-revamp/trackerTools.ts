// The tracker's operations as separate buttons, for testers.
import { store } from "@/framework/store/storeIndex";
import { serializeError } from "@/net/serializeError";
import { type OperatingSystem, os } from "@/platform/device/os";
import * as tracker from "@/platform/vendors/tracker";
import { showTesterAlert, toSafeJson } from "@/src/shared/messages/showTesterAlert";
import * as selectors from "@/src/shared/tracker/selectors";
import type { TrackerDevice } from "@/src/shared/tracker/types";

/** The tester's input. For empty fields, the app's stored values count. */
interface TypedCredentials {
  /**
   * An empty text counts as not typed, and each of the three fields falls back to the store on its
   * own.
   */
  userId: string;
  accessToken: string;
  refreshToken: string;
}

/**
 * One button: its label, the system it belongs to and the operation behind it.
 */
interface TrackerTool {
  name: string;
  /** The system that has this operation. Missing if both have it. */
  on?: OperatingSystem;
  /**
   * May return a plain value or a promise, as `runTrackerTool` awaits either. A function listed
   * directly as `run` gets the typed credentials as its first argument, so one with parameters of
   * its own needs an arrow function, as `getDeviceAuthURL` has.
   */
  run(typed: TypedCredentials): unknown;
}

/**
 * Reads the store at each call. A value read while the module loads would miss later logins and
 * device changes.
 */
const state = () => store.getState();
/**
 * `||` and not `??`, because an untouched field holds an empty text, which `??` would keep.
 */
const userId = (typed: TypedCredentials) => typed.userId || selectors.getAktivoUserId(state());

/**
 * Reads the device's stored configuration and doesn't call the tracker. `name` is just the label,
 * while `device` is the key in the state: "FitBit" and "Fitbit" differ in case.
 */
const status = (name: string, device: TrackerDevice): TrackerTool => ({
  name: `${name} connection status (state)`,
  run: () => selectors.getDeviceConfig(state(), device),
});

const tools: readonly TrackerTool[] = [
  status("Google Fit", "GoogleFit"),
  status("Apple Health", "AppleHealth"),
  status("Garmin", "Garmin"),
  status("FitBit", "Fitbit"),
  { name: "Aktivo Init", run: () => tracker.initialize("aktivoDebug") },
  {
    name: "Aktivo Auth",
    // A typed user ID can go together with stored tokens, so a tester can replace a single value.
    run: (typed) =>
      tracker.authenticateUser(
        userId(typed),
        typed.accessToken || selectors.getAktivoAccessToken(state()),
        typed.refreshToken || selectors.getAktivoRefreshToken(state()),
      ),
  },
  { name: "Aktivo Logout", run: (typed) => tracker.invalidateUser(userId(typed)) },
  { name: "iOS Health Permission", on: "ios", run: tracker.requestHealthData },
  { name: "iOS Fitness Permission", on: "ios", run: tracker.requestFitness },
  { name: "Check iOS isPermissionGranted", on: "ios", run: tracker.isPermissionGranted },
  { name: "Google Play Store Package Installed", on: "android", run: tracker.isPlayStorePackageInstalled },
  { name: "Check Google Fit Permission", on: "android", run: tracker.isGoogleFitPermissionGranted },
  { name: "Google Fit Permission", on: "android", run: tracker.requestGoogleFitPermission },
  { name: "Check Google Fit Activity Permission", on: "android", run: tracker.isGoogleFitActivityPermissionGranted },
  { name: "Google Fit Activity Permission", on: "android", run: tracker.requestGoogleFitActivityPermission },
  {
    name: "Check Google Activity Recognition Permission (Android 10 Above Only)",
    on: "android",
    run: tracker.isActivityRecognitionPermissionForAndroidQGranted,
  },
  {
    name: "Google Activity Recognition Permission (Android 10 Above Only)",
    on: "android",
    run: tracker.requestActivityRecognitionPermissionForAndroidQ,
  },
  { name: "Sync Fitness Data", run: tracker.syncFitnessData },
  { name: "Get Connected Device", run: tracker.loadConnectedDevice },
  { name: "Get Fitbit Auth Url", run: () => tracker.getDeviceAuthURL("fitbit") },
  { name: "Get Garmin Auth Url", run: () => tracker.getDeviceAuthURL("garmin") },
  { name: "Disconnect Fitbit", run: () => tracker.disconnectDevice("fitbit") },
  { name: "Disconnect Garmin", run: () => tracker.disconnectDevice("garmin") },
];

/**
 * Keeps the order of `tools`. On Android, for example, the three entries with "ios" drop out, and
 * those without `on` stay.
 */
export const trackerTools = (): readonly TrackerTool[] => tools.filter(({ on }) => !on || on === os());

/** Runs the operation, and shows its result. */
export async function runTrackerTool({ name, run }: TrackerTool, typed: TypedCredentials): Promise<void> {
  try {
    // Inside the `try`, so that an operation that throws at once ends in the same alert as one
    // whose promise rejects.
    const result = await run(typed);
    // Only `undefined` stands for "no result". A check that resolves with false shows that value,
    // not "Success".
    showTesterAlert(result === undefined ? `Request ${name} -> Success` : toSafeJson(result));
  } catch (error) {
    // Serialized first, because the message of an `Error` isn't enumerable and would be missing
    // from plain JSON.
    showTesterAlert(`Request ${name} -> Error ${toSafeJson(serializeError(error))}`);
  }
}
