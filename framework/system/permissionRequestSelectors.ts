// When the customer put off a permission prompt, and whether the phone has asked already.
import type { RootState } from "../state";

/** ISO text, "" while the prompt was never put off. */
export const getRequestNotificationPermissionTimestamp = (state: RootState): string =>
  state.persistedReducer?.app?.requestNotificationPermissionTimestamp ?? "";
export const getRequestBiometricPermissionTimestamp = (state: RootState): string =>
  state.persistedReducer?.app?.requestBiometricPermissionTimestamp ?? "";

export const getIsRequestedOSNotification = (state: RootState): boolean =>
  state.persistedReducer?.app?.isRequestedOSNotification ?? false;
