// Actions for the sign-in, the PIN and the data that is saved for the next start. Those for tokens are in
// net/auth/tokenActions.ts.
import { createAction } from "@reduxjs/toolkit";
import type { PreLoginConfig, SystemStatusReply, UserConfig } from "@/framework/system/types";
import type { LocalAuth } from "../types";

interface AuthCodes {
  code: string;
  /** The codes by scope. */
  additionalAuthCodes?: Record<string, string>;
}

/** Dispatched when the sign-in page has delivered its codes. */
export const FETCH_ACCESS_TOKEN_REQUEST = "app/vimo-login/actions/authActions/FETCH_ACCESS_TOKEN_REQUEST";
export const fetchAccessTokenRequest = createAction(
  FETCH_ACCESS_TOKEN_REQUEST,
  (url: string, authCodes: AuthCodes, refreshToken?: string) => ({ payload: { url, authCodes, refreshToken } }),
);

export const FETCH_ACCESS_TOKEN_STARTED = "app/vimo-login/actions/authActions/FETCH_ACCESS_TOKEN_STARTED";
export const fetchAccessTokenStarted = createAction(FETCH_ACCESS_TOKEN_STARTED);

export const REFRESH_TOKEN_FAILURE = "app/vimo-login/actions/authActions/REFRESH_TOKEN_FAILURE";
export const refreshTokenFailed = createAction<unknown>(REFRESH_TOKEN_FAILURE);

// The PIN

export interface PasscodeRecord {
  passcodeHash: string;
  passcodeSalt: string;
}

/** Unlocks the app. The payload is the record of the PIN, if the customer has just set a new one. */
export const LOCAL_AUTH_PASSCODE_SUCCESS = "app/vimo-login/actions/authActions/LOCAL_AUTH_PASSCODE_SUCCESS";
export const localAuthPasscodeSuccess = createAction<PasscodeRecord | undefined>(LOCAL_AUTH_PASSCODE_SUCCESS);

export const LOCAL_AUTH_PASSCODE_FAILURE = "app/vimo-login/actions/authActions/LOCAL_AUTH_PASSCODE_FAILURE";
export const localAuthPasscodeFailure = createAction(LOCAL_AUTH_PASSCODE_FAILURE);

export const LOCAL_AUTH_LOG = "app/vimo-login/actions/authActions/LOCAL_AUTH_LOG";
export const localAuthLog = createAction(LOCAL_AUTH_LOG);

/** "" deletes the PIN. */
export const UPDATE_AUTH_PASSCODE = "app/vimo-login/actions/authActions/UPDATE_AUTH_PASSCODE";
export const updateAuthPasscode = createAction<PasscodeRecord | "">(UPDATE_AUTH_PASSCODE);

/** Stores whether the customer wants to log in by face or fingerprint. After "" the app asks them again. */
export const SET_LOCAL_AUTH_MODE = "app/vimo-login/actions/authActions/SET_LOCAL_AUTH_MODE";
export const setLocalAuthMode = createAction<LocalAuth["mode"]>(SET_LOCAL_AUTH_MODE);

export const SET_REQUEST_BIOMETRIC_PERMISSION_TIMESTAMP =
  "app/vimo-login/actions/authActions/SET_REQUEST_BIOMETRIC_PERMISSION_TIMESTAMP";
export const setRequestBiometricPermissionTimestamp = createAction<string>(SET_REQUEST_BIOMETRIC_PERMISSION_TIMESTAMP);

// The sign-out

export const UPDATE_IS_LOGOUT = "app/vimo-login/actions/authActions/UPDATE_IS_LOGOUT";
export const updateIsLogout = createAction<unknown>(UPDATE_IS_LOGOUT);

export const UPDATE_FORCE_LOGOUT_FLAG = "app/vimo-login/actions/authActions/UPDATE_FORCE_LOGOUT_FLAG";
export const updateForceLogoutFlag = createAction<boolean>(UPDATE_FORCE_LOGOUT_FLAG);

export const UPDATE_IS_NO_ALERT_FLAG = "app/vimo-login/actions/authActions/UPDATE_IS_NO_ALERT_FLAG";
export const updateIsNoAlertFlag = createAction<boolean>(UPDATE_IS_NO_ALERT_FLAG);

/** Clears the sign-in data without the other steps of a sign-out. */
export const AUTH_SIGN_OUT = "app/vimo-login/actions/authActions/AUTH_SIGN_OUT";

// Data for the next start

export const CACHE_POST_LOGIN = "app/vimo-login/actions/authActions/CACHE_POST_LOGIN";
export const cachePostLogin = createAction<UserConfig>(CACHE_POST_LOGIN);
export const CLEAR_CACHE_POST_LOGIN = "app/vimo-login/actions/authActions/CLEAR_CACHE_POST_LOGIN";
export const clearCachePostLogin = createAction(CLEAR_CACHE_POST_LOGIN);

export const CACHE_CONSUMER_LOGIN = "app/vimo-login/actions/authActions/CACHE_CONSUMER_LOGIN";
export const cacheConsumerLogin = createAction<UserConfig>(CACHE_CONSUMER_LOGIN);
export const CLEAR_CACHE_CONSUMER_LOGIN = "app/vimo-login/actions/authActions/CLEAR_CACHE_CONSUMER_LOGIN";
export const clearCacheConsumerLogin = createAction(CLEAR_CACHE_CONSUMER_LOGIN);

export const CACHE_CMS_PROFILE = "app/vimo-login/actions/authActions/CACHE_CMS_PROFILE";
export const cacheCmsProfile = createAction<string[]>(CACHE_CMS_PROFILE);
export const CLEAR_CACHE_CMS_PROFILE = "app/vimo-login/actions/authActions/CLEAR_CACHE_CMS_PROFILE";
export const clearCacheCmsProfile = createAction(CLEAR_CACHE_CMS_PROFILE);

export const CACHE_SERVICING_PROFILE = "app/vimo-login/actions/authActions/CACHE_SERVICING_PROFILE";
export const cacheServicingProfile = createAction<string[]>(CACHE_SERVICING_PROFILE);
export const CLEAR_CACHE_SERVICING_PROFILE = "app/vimo-login/actions/authActions/CLEAR_CACHE_SERVICING_PROFILE";
export const clearCacheServicingProfile = createAction(CLEAR_CACHE_SERVICING_PROFILE);

export const CACHE_POLICIES_HASH = "app/vimo-login/actions/authActions/CACHE_POLICIES_HASH";
export const cachePoliciesHash = createAction<string>(CACHE_POLICIES_HASH);
export const CLEAR_CACHE_POLICIES_HASH = "app/vimo-login/actions/authActions/CLEAR_CACHE_POLICIES_HASH";
export const clearCachePoliciesHash = createAction(CLEAR_CACHE_POLICIES_HASH);

/** Stores the public configuration on the device, with the app version that fetched it. */
export const CACHE_PRE_LOGIN = "app/vimo-login/actions/authActions/CACHE_PRE_LOGIN";
export const cachePreLogin = createAction<PreLoginConfig>(CACHE_PRE_LOGIN);

/** Stores the system status. The payload may also be a whole configuration, which includes the status. */
export const CACHE_SYSTEM_STATUS = "app/vimo-login/actions/authActions/CACHE_SYSTEM_STATUS";
export const cacheSystemStatus = createAction<SystemStatusReply>(CACHE_SYSTEM_STATUS);

// The steps in which a changed user configuration is applied

export const RELOAD_CONFIG_NOT_REQUIRE = 0;
export const RELOAD_CONFIG_REQUIRED = 1;
export const RELOAD_CONFIG_RELOADING = 2;

export const RELOAD_POST_LOGIN_CONFIG_REQUEST = "app/vimo-login/actions/authActions/RELOAD_POST_LOGIN_CONFIG_REQUEST";
export const reloadPostLoginConfigRequest = createAction(RELOAD_POST_LOGIN_CONFIG_REQUEST);

export const RELOAD_POST_LOGIN_CONFIG_START = "app/vimo-login/actions/authActions/RELOAD_POST_LOGIN_CONFIG_START";
export const reloadPostLoginConfigStart = createAction(RELOAD_POST_LOGIN_CONFIG_START);

export const RELOAD_POST_LOGIN_CONFIG_SUCCESS = "app/vimo-login/actions/authActions/RELOAD_POST_LOGIN_CONFIG_SUCCESS";
export const reloadPostLoginConfigSuccess = createAction(RELOAD_POST_LOGIN_CONFIG_SUCCESS);
