// Selectors for the signed-in customer's saved data, apart from the tokens: PIN, profile tags and copies for the next
// start. Only missing fields get the default. Fields that are null return null.
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { getIsLogin } from "@/net/auth/authSelectors";
import type { AuthState } from "./types";

const read =
  <K extends keyof AuthState, Default>(field: K, missing: Default) =>
  (state: RootState): AuthState[K] | Default => {
    const value = state.persistedReducer?.auth?.[field];
    return value === undefined ? missing : value;
  };

export const getLocalAuth: (state: RootState) => Partial<AuthState["localAuth"]> = read("localAuth", emptyRecord);
export const getIsPasscodeSet = (state: RootState): boolean => Boolean(getLocalAuth(state).passcodeHash);
/** True after the sign-in, until the customer has set a PIN. */
export const getIsPasscodeMissing = (state: RootState): boolean => getIsLogin(state) && !getIsPasscodeSet(state);
/** True if this customer wants to log in by face or fingerprint. The phone may know other people's faces, too. */
export const getIsBiometricWanted = (state: RootState): boolean =>
  ["FACE_ID", "TOUCH_ID"].includes(getLocalAuth(state).mode ?? "");
/** The time when the customer postponed the question about face or fingerprint, as ISO text. "" if they didn't. */
export const getRequestBiometricPermissionTimestamp = (state: RootState): string =>
  getLocalAuth(state).requestBiometricPermissionTimestamp ?? "";

/**
 * True if the app was closed during a sign-out, or during a sign-in before the PIN was set. The next start then signs
 * the customer out.
 */
export const getWasInterrupted = (state: RootState): boolean =>
  getIsPasscodeMissing(state) || state.persistedReducer?.auth?.isLeaving === true;

export const getIsForceLogout = read("isForceLogout", false);
export const getIsNoAlert = read("isNoAlert", false);

/** The saved part of the customer's record. */
export const getPersistConsumerLogin = read("consumerLogin", null);
/** The app version that saved the customer's record. */
export const getPersistConsumerLoginDeviceVersion = (state: RootState): unknown =>
  getPersistConsumerLogin(state)?.deviceVersion ?? null;
export const getPersistCmsProfile = read("cmsProfile", null);
export const getPersistServicingProfile = read("servicingProfile", null);
export const getPersistPoliciesHash = read("policiesHash", null);
export const getReloadConfigState = read("reloadConfigState", false);
