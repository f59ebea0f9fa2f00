// The phone's part of the tracker platform: uploads the customer's steps, and links partners' watches to their account.
// A stand-in for the vendor's package. When phones use that package, rename this file to `tracker.web.ts`.
import { androidApiLevel, locale, os } from "../device/os";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, onReset, recordCall } from "../simulator";
import * as plainStore from "../storage/plainStore";
import { isAllowed, requestHealthPermission, revokeHealthPermission } from "./healthPermissions";
import { hasStandIns, requestStandIn } from "./standIn";
import { countSteps, DAY_MS } from "./stepCounter";

export type TrackerEnvironment = "aktivoProduction" | "aktivoDebug";
export type DevicePlatform = "fitbit" | "garmin" | "googlefitcloud";
export type ConnectionStatus = "connected" | "revoked" | "disconnected";

export interface UserAuthInfo {
  userId: string;
  accessToken: string;
  refreshToken: string;
}

export interface ConnectedDevice {
  platform: string;
  connectionStatus: ConnectionStatus;
}

/** The partner's sign-in page, and the addresses at which the sign-in ends. */
export interface DeviceAuth {
  authWebURL: string;
  redirectURLSuccess: string;
  redirectURLError: string;
  platform: string;
}

type Outcome = "rejects" | "never settles";

declare module "../simulator" {
  interface SimulatedAnswers {
    /** For tests: operations that fail, by their name. */
    tracker: Partial<Record<string, Outcome>>;
  }
}

interface Login extends UserAuthInfo {
  /** The platform has this phone's steps up to this time. */
  sentUntil: number;
}

const FIRST_UPLOAD_MS = 30 * DAY_MS;
/** This key exists if the phone has no Google Fit. The page around the phone stores it. */
const NO_GOOGLE_FIT = "phone/noGoogleFit";

/** Returns false in builds without the vendor's package: nothing could count steps there. */
export const hasTracker = hasStandIns;

let isStarted = false;
let login: Login | undefined;
let language = "";

onReset(() => {
  isStarted = false;
  login = undefined;
  language = "";
});

async function runOperation<T>(name: string, args: unknown[], step: () => Promise<T>): Promise<T> {
  recordCall("tracker", name, ...args);
  if (!hasTracker()) throw new Error("This build has no tracker");
  const outcome = getSimulatedAnswers("tracker", {})[name];
  if (outcome === "rejects") throw new Error(`Simulated failure of the tracker: ${name}`);
  if (outcome === "never settles") return new Promise(() => undefined);
  if (!isStarted && name !== "initialize") throw new Error("The tracker hasn't started");
  return step();
}

const operation =
  <Args extends unknown[], T>(name: string, step: (...args: Args) => Promise<T>) =>
  (...args: Args): Promise<T> =>
    markHandled(runOperation(name, args, () => step(...args)));

const phoneSource = () => (os() === "ios" ? "AppleHealth" : "GoogleFit");

// ---- the login, which ends with the process ----

function signedIn(): Login {
  if (!login) throw new Error("Nobody is signed in to the tracker");
  return login;
}

/** Sends a request to the platform with the customer's token. */
const ask = async (path: string, body: object = {}, { userId, accessToken } = signedIn()) =>
  requestStandIn(`tracker/${path}`, { userId, accessToken, ...body });

/** Starts the tracker. If it's already running, the customer stays logged in. */
export const initialize = operation("initialize", async (_environment: TrackerEnvironment): Promise<void> => {
  isStarted = true;
});

/** The platform may return newer tokens. The new login replaces the old one. */
export const authenticateUser = operation(
  "authenticateUser",
  async (userId: string, accessToken: string, refreshToken: string): Promise<void> => {
    const given = { userId, accessToken, refreshToken };
    const reply = await requestStandIn("tracker/login", { ...given, source: phoneSource() });
    login = { ...given, sentUntil: Date.now() - FIRST_UPLOAD_MS, ...reply };
  },
);

export const getUserAuthInfo = operation("getUserAuthInfo", async (): Promise<UserAuthInfo> => {
  const { userId, accessToken, refreshToken } = signedIn();
  return { userId, accessToken, refreshToken };
});

/** Called at the sign-out, which waits at most 2 s for it. */
export const invalidateUser = operation("invalidateUser", async (userId: string): Promise<void> => {
  if (login?.userId !== userId) return;
  await ask("logout");
  if (login?.userId === userId) login = undefined;
});

export const setUserLanguage = operation("setUserLanguage", async (next: "en" | "zh"): Promise<void> => {
  language = next;
});

// ---- steps ----

const hasBoth = async () => (await isAllowed("health")) && (await isAllowed("fitness"));
const hasActivity = async () => androidApiLevel() < 29 || (await isAllowed("activity"));
const mayRead = async () => (os() === "ios" ? hasBoth() : (await isAllowed("googleFit")) && (await hasActivity()));

/** Uploads the steps since the last upload. Sends the hour of that upload again, because it wasn't over then. */
export const syncFitnessData = operation("syncFitnessData", async (): Promise<void> => {
  const session = signedIn();
  if (!(await mayRead())) throw new Error("The tracker may not read the customer's steps");
  const now = Date.now();
  const hours = await countSteps(session.sentUntil, now);
  await ask("hours", { source: phoneSource(), hours }, session);
  session.sentUntil = now;
});

// ---- questions on iOS ----

/** Also resolves after a refusal: iOS doesn't tell apps what the customer has answered here. */
export const requestHealthData = operation("requestHealthData", async (): Promise<void> => {
  await requestHealthPermission("health");
});

/** Rejects if the customer refuses. Later calls don't ask again, and resolve. */
export const requestFitness = operation("requestFitness", async (): Promise<void> => {
  if ((await requestHealthPermission("fitness")) === "refused") throw new Error("The customer has refused");
});

export const isPermissionGranted = operation("isPermissionGranted", hasBoth);

// ---- questions on Android ----

export const isPlayStorePackageInstalled = operation(
  "isPlayStorePackageInstalled",
  async () => (await plainStore.get(NO_GOOGLE_FIT)) === null,
);
export const isGoogleFitPermissionGranted = operation("isGoogleFitPermissionGranted", () => isAllowed("googleFit"));
export const isActivityRecognitionPermissionForAndroidQGranted = operation(
  "isActivityRecognitionPermissionForAndroidQGranted",
  hasActivity,
);
export const isGoogleFitActivityPermissionGranted = operation("isGoogleFitActivityPermissionGranted", mayRead);

export const requestGoogleFitPermission = operation("requestGoogleFitPermission", async (): Promise<void> => {
  await requestHealthPermission("googleFit");
});
export const requestActivityRecognitionPermissionForAndroidQ = operation(
  "requestActivityRecognitionPermissionForAndroidQ",
  async (): Promise<void> => {
    if (!(await hasActivity())) await requestHealthPermission("activity");
  },
);
export const requestGoogleFitActivityPermission = operation(
  "requestGoogleFitActivityPermission",
  async (): Promise<void> => {
    if (!(await hasActivity())) await requestHealthPermission("activity");
    await requestHealthPermission("googleFit");
  },
);
export const disconnectGoogleFit = operation("disconnectGoogleFit", () => revokeHealthPermission("googleFit"));

// ---- partners' devices, which belong to the account and not to this phone ----

const PLATFORMS: readonly DevicePlatform[] = ["garmin", "fitbit", "googlefitcloud"];

/** Resolves with all platforms. Their names are in lower case, because the app ignores "Garmin". */
export const loadConnectedDevice = operation("loadConnectedDevice", async (): Promise<ConnectedDevice[]> => {
  const { devices = {} } = (await ask("devices")) as { devices?: Partial<Record<DevicePlatform, ConnectionStatus>> };
  return PLATFORMS.map((platform) => ({ platform, connectionStatus: devices[platform] ?? "disconnected" }));
});

/** Resolves with new addresses each time. */
export const getDeviceAuthURL = operation(
  "getDeviceAuthURL",
  async (platform: DevicePlatform): Promise<DeviceAuth> =>
    (await ask("devices/authorisation", {
      platform,
      language: language || (locale().startsWith("zh") ? "zh" : "en"),
    })) as unknown as DeviceAuth,
);

export const disconnectDevice = operation("disconnectDevice", async (platform: DevicePlatform): Promise<void> => {
  await ask("devices/disconnection", { platform });
});
