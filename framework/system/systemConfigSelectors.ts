// Returns the system's settings from the server.
import { emptyRecord } from "../empty";
import type { RootState } from "../state";
import type { SystemConfig } from "./types";

const THIRTY_DAYS = 30 * 24 * 60 * 60;

const config = (state: RootState): SystemConfig => state.system?.config ?? emptyRecord;

export const getReqHeaderXRequestedWith = (state: RootState): string => config(state).reqHeaderXRequestedWith ?? "";
export const getAppVersionUpgradeConfig = (state: RootState) => config(state).appVersionUpgrade ?? emptyRecord;
export const getVimoPhoto = (state: RootState): string => config(state).vimoPhoto ?? "";
export const getSystemDomain = (state: RootState): string => config(state).systemDomain ?? "";

// How long the app waits before it asks for a permission again, in seconds
export const getRequestNotificationPermissionSnoozeeTime = (state: RootState): number =>
  config(state).requestPermissionSnoozeeTime?.notification ?? THIRTY_DAYS;
export const getRequestBiometricPermissionSnoozeeTime = (state: RootState): number =>
  config(state).requestPermissionSnoozeeTime?.biometric ?? THIRTY_DAYS;
