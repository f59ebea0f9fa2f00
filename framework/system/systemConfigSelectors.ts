// The system's settings from the server, the customer's language, and what only the login feature can answer.
import { emptyRecord } from "../empty";
import { actionRegistry } from "../registries";
import type { RootState } from "../state";
import type { SystemConfig } from "./types";

const THIRTY_DAYS = 30 * 24 * 60 * 60;

const config = (state: RootState): SystemConfig => state.system?.config ?? emptyRecord;

// Nothing while the feature that answers isn't loaded
export const getToken = (state: RootState) => actionRegistry.getActionByName("getToken")?.(state);
export const getRefreshToken = (state: RootState) => actionRegistry.getActionByName("getRefreshToken")?.(state);
export const getIsLogin = (state: RootState) => actionRegistry.getActionByName("getIsLogin")?.(state);
export const getUserConfigApiUrl = (state: RootState) => actionRegistry.getActionByName("getUserConfigApiUrl")?.(state);
export const getUserConfig = (state: RootState) => actionRegistry.getActionByName("getUserConfig")?.(state);
export const getLiveChatDeepLink = (state: RootState) => actionRegistry.getActionByName("getLiveChatDeepLink")?.(state);

export const getReqHeaderXRequestedWith = (state: RootState): string => config(state).reqHeaderXRequestedWith ?? "";
export const getAppVersionUpgradeConfig = (state: RootState) => config(state).appVersionUpgrade ?? emptyRecord;
export const getVimoPhoto = (state: RootState): string => config(state).vimoPhoto ?? "";
export const getSystemDomain = (state: RootState): string => config(state).systemDomain ?? "";

// Seconds during which a permission prompt isn't repeated
export const getRequestNotificationPermissionSnoozeeTime = (state: RootState): number =>
  config(state).requestPermissionSnoozeeTime?.notification ?? THIRTY_DAYS;
export const getRequestBiometricPermissionSnoozeeTime = (state: RootState): number =>
  config(state).requestPermissionSnoozeeTime?.biometric ?? THIRTY_DAYS;
