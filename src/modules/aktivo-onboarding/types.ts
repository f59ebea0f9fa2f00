// The activity tracker's settings from the server and its part of the state.
import type { FeatureConfig } from "@/framework/state";

export type TrackerDevice = "GoogleFit" | "GoogleFitCloud" | "AppleHealth" | "Garmin" | "Fitbit";

export interface DeviceStatus {
  /** No answer yet, or a connection is being made. */
  loading: boolean;
  connected: boolean;
  revoked: boolean;
  /** The customer hasn't been asked for permission yet. */
  newAttempt: boolean;
}

export interface AktivoConfig extends FeatureConfig {
  googleFitCloudSyncEnabled?: boolean;
}

export interface AktivoState extends Partial<Record<TrackerDevice, DeviceStatus>> {
  accessToken?: string;
  aktivoUserId?: string;
  expiresIn?: number;
  agreedAktivoTnc?: boolean;
  agreedJovGoalTnc?: boolean;
  hasJovGoal?: boolean;
}

declare module "@/framework/state" {
  interface RootState {
    "aktivo-onboarding"?: { config?: AktivoConfig; aktivo?: AktivoState };
  }
  interface PersistedState {
    aktivoPersist?: { lastSyncTime?: string };
  }
}
