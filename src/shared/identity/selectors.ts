// The signed-in customer beside the tokens: passcode, profile tags, and what waits for the next start. A default
// stands for a missing field only: a field that holds null gives null.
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
/** Between the sign-in and the passcode that it ends with. */
export const getIsPasscodeMissing = (state: RootState): boolean => getIsLogin(state) && !getIsPasscodeSet(state);
/** Whether this customer wants to log in by face or finger. The phone knows faces that aren't his. */
export const getIsBiometricWanted = (state: RootState): boolean =>
  ["FACE_ID", "TOUCH_ID"].includes(getLocalAuth(state).mode ?? "");
/** When he put that question off: ISO text, "" if he didn't. */
export const getRequestBiometricPermissionTimestamp = (state: RootState): string =>
  getLocalAuth(state).requestBiometricPermissionTimestamp ?? "";

/** A sign-out, or a sign-in without its passcode, that the end of the app has cut short. Anybody could go on with it. */
export const getIsCutShort = (state: RootState): boolean =>
  getIsPasscodeMissing(state) || state.persistedReducer?.auth?.isLeaving === true;

export const getIsForceLogout = read("isForceLogout", false);
export const getIsNoAlert = read("isNoAlert", false);

/** What is kept of the customer's record. */
export const getPersistConsumerLogin = read("consumerLogin", null);
/** The app version that wrote it. */
export const getPersistConsumerLoginDeviceVersion = (state: RootState): unknown =>
  getPersistConsumerLogin(state)?.deviceVersion ?? null;
export const getPersistCmsProfile = read("cmsProfile", null);
export const getPersistServicingProfile = read("servicingProfile", null);
export const getPersistPoliciesHash = read("policiesHash", null);
export const getReloadConfigState = read("reloadConfigState", false);
