// The signed-in customer. It is saved on the device, and signing out leaves nothing of the customer in it.
import { type Action, createReducer, isAnyOf, type PayloadAction } from "@reduxjs/toolkit";
import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "@/framework/actionTypes";
import {
  fetchAccessTokenFailure,
  fetchAccessTokenSuccess,
  fetchAdditionalAccessTokenSuccess,
  refreshAdditionalAccessTokenSuccess,
  refreshTokenSuccess,
  removeExpiredToken,
} from "@/net/auth/tokenActions";
import { decodeToken } from "@/net/auth/tokenClaims";
import type { AuthState } from "../types";

const KEPT_TOKENS = 5;

export const AuthInitialState: AuthState = {
  token: "",
  refreshToken: "",
  expiresIn: 0,
  refreshTokenExpiresIn: 0,
  fetchTime: null,
  jovId: "",
  additionalAccessTokens: [],
  localAuth: { mode: "", passcodeHash: "", passcodeSalt: "", failedCount: 0 },
  consumerLogin: null,
  cmsProfile: null,
  policiesHash: null,
  reloadConfigState: 0,
  isRequestedOSBioAuth: false,
  error: {},
  isLogout: null,
};

const RESETS: readonly string[] = [SIGN_OUT, CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL];
const isReset = (action: Action): action is PayloadAction<unknown> => RESETS.includes(action.type);
const isNewToken = isAnyOf(fetchAccessTokenSuccess, refreshTokenSuccess);

export const authReducer = createReducer(AuthInitialState, (builder) => {
  builder
    .addCase(removeExpiredToken, (state) => {
      state.token = "";
    })
    .addCase(fetchAccessTokenFailure, (state, { payload }) => {
      if (payload) state.error = payload;
    })
    .addCase(fetchAdditionalAccessTokenSuccess, (state, { payload }) => {
      if (payload?.length > 0) state.additionalAccessTokens = payload;
    })
    .addCase(refreshAdditionalAccessTokenSuccess, (state, { payload }) => {
      if (!payload) return;
      const others = state.additionalAccessTokens.filter(({ scope }) => scope !== payload.scope);
      state.additionalAccessTokens = [...others, payload];
    })
    .addMatcher(isNewToken, (state, action) => {
      if (!action.payload?.token) return;
      const { token, refreshToken, expiresIn, refreshTokenExpiresIn, fetchTime } = action.payload;
      const isSignIn = fetchAccessTokenSuccess.match(action);
      if (isSignIn) state.jovId = decodeToken(token)?.sub ?? "";
      state.tokens = [...(isSignIn ? [] : (state.tokens ?? [])), token].slice(-KEPT_TOKENS);
      Object.assign(state, { token, refreshToken, expiresIn, refreshTokenExpiresIn, fetchTime, isLogout: null });
    })
    .addMatcher(isReset, (state, action) => ({
      ...AuthInitialState,
      isLogout: action.payload,
      isRequestedOSBioAuth: action.type !== CLEAR_PERSISTED_DATA_FOR_REINSTALL && state.isRequestedOSBioAuth,
    }));
});
