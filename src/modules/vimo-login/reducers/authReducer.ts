// The signed-in customer: tokens, PIN and profile. Saved on the device, and emptied at each sign-out.
import { type Action, createReducer, type Draft, isAnyOf, type PayloadAction } from "@reduxjs/toolkit";
import { isEqual } from "es-toolkit/predicate/isEqual";
import {
  CLEAR_PERSISTED_DATA,
  CLEAR_PERSISTED_DATA_FOR_REINSTALL,
  PRE_SIGN_OUT_START,
  SIGN_OUT,
} from "@/framework/actionTypes";
import { isFilled } from "@/framework/system/isFilled";
import type { UserConfig } from "@/framework/system/types";
import {
  fetchAccessTokenFailure,
  fetchAccessTokenSuccess,
  fetchAdditionalAccessTokenSuccess,
  refreshAdditionalAccessTokenSuccess,
  refreshTokenSuccess,
  removeExpiredToken,
} from "@/net/auth/tokenActions";
import { decodeToken } from "@/net/auth/tokenClaims";
import * as actions from "@/src/shared/identity/actions/authActions";
import type { AuthState, SavedConsumerLogin } from "@/src/shared/identity/types";

const MAX_TOKENS = 5;

/** Each sign-in asks again about the login by face or finger, because the phone may know another person's. */
const noBiometricChoice = { mode: "", requestBiometricPermissionTimestamp: "" } as const;

export const AuthInitialState: AuthState = {
  token: "",
  refreshToken: "",
  expiresIn: 0,
  refreshTokenExpiresIn: 0,
  fetchTime: null,
  jovId: "",
  additionalAccessTokens: [],
  localAuth: { ...noBiometricChoice, passcodeHash: "", passcodeSalt: "", failedCount: 0 },
  consumerLogin: null,
  cmsProfile: null,
  policiesHash: null,
  reloadConfigState: 0,
  error: {},
  isLogout: null,
};

const RESETS: readonly string[] = [
  actions.AUTH_SIGN_OUT,
  SIGN_OUT,
  CLEAR_PERSISTED_DATA,
  CLEAR_PERSISTED_DATA_FOR_REINSTALL,
];
export const isAuthReset = (action: Action): action is PayloadAction<unknown> => RESETS.includes(action.type);

const isNewToken = isAnyOf(fetchAccessTokenSuccess, refreshTokenSuccess);
const isTokenFailure = isAnyOf(fetchAccessTokenFailure, actions.refreshTokenFailed);

/**
 * Returns the customer's record as it's saved: with the name and gender for the greeting, but without policies and
 * contact details.
 */
function keepConsumerLogin({ consumerLogin, deviceVersion = "" }: UserConfig): SavedConsumerLogin {
  const { englishName = "", gender = "" } = consumerLogin?.profile?.[0] ?? {};
  const profile = { englishName, gender, dateOfBirth: "", email: [], mdmId: "", mobileCountryCode: null, mobileNo: [] };
  return { ...consumerLogin, policies: [], loginId: "", deviceVersion, profile: [profile] };
}

/** Returns the new tags. If there are none, or they are the same, returns the old array. */
function keepTags(old: string[] | null | undefined, tags: unknown): string[] | null | undefined {
  if (!Array.isArray(tags) || typeof tags[0] !== "string" || isEqual(old, tags)) return old;
  return [...tags];
}

const emptyCustomer = {
  additionalAccessTokens: [],
  consumerLogin: null,
  cmsProfile: null,
  servicingProfile: null,
  policiesHash: null,
};

/** Deletes the last customer's data if another one signs in. There may have been no sign-out in between. */
function setCustomer(state: Draft<AuthState>, jovId: string): void {
  if (state.jovId && state.jovId !== jovId) Object.assign(state, emptyCustomer);
  state.jovId = jovId;
}

export const authReducer = createReducer(AuthInitialState, (builder) => {
  builder
    // Tokens
    .addCase(removeExpiredToken, (state) => {
      state.token = "";
    })
    .addCase(fetchAdditionalAccessTokenSuccess, (state, { payload }) => {
      if (payload?.length > 0) state.additionalAccessTokens = payload;
    })
    .addCase(refreshAdditionalAccessTokenSuccess, (state, { payload }) => {
      if (!payload) return;
      const others = state.additionalAccessTokens.filter(({ scope }) => scope !== payload.scope);
      state.additionalAccessTokens = [...others, payload];
    })

    // The passcode
    .addCase(actions.localAuthPasscodeSuccess, ({ localAuth }, { payload }) => {
      localAuth.failedCount = 0;
      if (!payload?.passcodeHash) return;
      localAuth.passcodeHash = payload.passcodeHash;
      localAuth.passcodeSalt = payload.passcodeSalt;
    })
    .addCase(actions.localAuthPasscodeFailure, ({ localAuth }) => {
      localAuth.failedCount += 1;
    })
    .addCase(actions.updateAuthPasscode, ({ localAuth }, { payload }) => {
      localAuth.passcodeHash = payload ? payload.passcodeHash : "";
      localAuth.passcodeSalt = payload ? payload.passcodeSalt : "";
    })
    .addCase(actions.setLocalAuthMode, ({ localAuth }, { payload }) => {
      localAuth.mode = payload;
    })
    .addCase(actions.setRequestBiometricPermissionTimestamp, ({ localAuth }, { payload }) => {
      localAuth.requestBiometricPermissionTimestamp = payload;
    })

    // Sign-out
    .addCase(PRE_SIGN_OUT_START, (state) => {
      state.isLeaving = true;
    })
    .addCase(actions.updateIsLogout, (state, { payload }) => {
      state.isLogout = payload;
    })
    .addCase(actions.updateForceLogoutFlag, (state, { payload }) => {
      state.isForceLogout = payload;
    })
    .addCase(actions.updateIsNoAlertFlag, (state, { payload }) => {
      state.isNoAlert = payload;
    })

    // Data for the next start
    .addCase(actions.cacheConsumerLogin, (state, { payload }) => {
      if (isFilled(payload)) state.consumerLogin = keepConsumerLogin(payload);
    })
    .addCase(actions.clearCacheConsumerLogin, (state) => {
      state.consumerLogin = null;
    })
    .addCase(actions.cacheCmsProfile, (state, { payload }) => {
      state.cmsProfile = keepTags(state.cmsProfile, payload) ?? null;
    })
    .addCase(actions.clearCacheCmsProfile, (state) => {
      state.cmsProfile = null;
    })
    .addCase(actions.cacheServicingProfile, (state, { payload }) => {
      const tags = keepTags(state.servicingProfile, payload);
      if (tags) state.servicingProfile = tags;
    })
    .addCase(actions.clearCacheServicingProfile, (state) => {
      state.servicingProfile = null;
    })
    .addCase(actions.cachePoliciesHash, (state, { payload }) => {
      if (payload) state.policiesHash = payload;
    })
    .addCase(actions.clearCachePoliciesHash, (state) => {
      state.policiesHash = null;
    })

    // A changed user configuration
    .addCase(actions.reloadPostLoginConfigRequest, (state) => {
      state.reloadConfigState = actions.RELOAD_CONFIG_REQUIRED;
    })
    .addCase(actions.reloadPostLoginConfigStart, (state) => {
      state.reloadConfigState = actions.RELOAD_CONFIG_RELOADING;
    })
    .addCase(actions.reloadPostLoginConfigSuccess, (state) => {
      state.reloadConfigState = actions.RELOAD_CONFIG_NOT_REQUIRE;
    })

    .addMatcher(isTokenFailure, (state, { payload }) => {
      if (payload) state.error = payload;
    })
    .addMatcher(isNewToken, (state, action) => {
      if (!action.payload?.token) return;
      const { token, refreshToken, expiresIn, refreshTokenExpiresIn, fetchTime } = action.payload;
      const isSignIn = fetchAccessTokenSuccess.match(action);
      if (isSignIn) {
        setCustomer(state, decodeToken(token)?.sub ?? "");
        Object.assign(state.localAuth, noBiometricChoice);
      }
      state.tokens = [...(isSignIn ? [] : (state.tokens ?? [])), token].slice(-MAX_TOKENS);
      Object.assign(state, { token, refreshToken, expiresIn, refreshTokenExpiresIn, fetchTime, isLogout: null });
    })
    .addMatcher(isAuthReset, (_state, { payload }) => ({ ...AuthInitialState, isLogout: payload }));
});
