import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { AktivoState, DeviceStatus, TrackerDevice } from "./types";

/** In the order in which they are listed. */
export const TrackerDevicesList: readonly TrackerDevice[] = [
  "GoogleFit",
  "GoogleFitCloud",
  "AppleHealth",
  "Garmin",
  "Fitbit",
];

export const DeviceStatusInitialState: DeviceStatus = {
  loading: true,
  connected: false,
  revoked: false,
  newAttempt: true,
};

const tracker = (state: RootState): AktivoState => state["aktivo-onboarding"]?.aktivo ?? emptyRecord;

export const getAktivoUserId = (state: RootState) => tracker(state).aktivoUserId ?? "";
export const getAktivoAccessToken = (state: RootState) => tracker(state).accessToken ?? "";
export const getAktivoExpiresIn = (state: RootState) => tracker(state).expiresIn ?? 0;
export const getDeviceConfig = (state: RootState, device: TrackerDevice): DeviceStatus =>
  tracker(state)[device] ?? DeviceStatusInitialState;

/** Customers with a step-bonus policy have two sets of terms to agree to. */
export function getAktivoAgreedTnc(state: RootState): boolean {
  const { agreedAktivoTnc = false, agreedJovGoalTnc = false, hasJovGoal = false } = tracker(state);
  return agreedAktivoTnc && (!hasJovGoal || agreedJovGoalTnc);
}

export const getLastSyncTime = (state: RootState) => state.persistedReducer?.aktivoPersist?.lastSyncTime ?? "";

export const getGoogleFitCloudSyncEnabled = (state: RootState) =>
  state["aktivo-onboarding"]?.config?.googleFitCloudSyncEnabled ?? false;
