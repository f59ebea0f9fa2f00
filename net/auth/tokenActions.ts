// Actions that change the stored tokens. Requests dispatch them, and the login feature's reducer stores the tokens.
import { createAction } from "@reduxjs/toolkit";
import { SIGN_OUT_START } from "@/framework/actionTypes";
import type { AdditionalAccessToken, TokenRecord } from "./types";

/** Carries the first token of a sign-in. */
export const FETCH_ACCESS_TOKEN_SUCCESS = "app/vimo-login/actions/authActions/FETCH_ACCESS_TOKEN_SUCCESS";
export const fetchAccessTokenSuccess = createAction<TokenRecord>(FETCH_ACCESS_TOKEN_SUCCESS);

export const FETCH_ACCESS_TOKEN_FAILURE = "app/vimo-login/actions/authActions/FETCH_ACCESS_TOKEN_FAILURE";
export const fetchAccessTokenFailure = createAction<unknown>(FETCH_ACCESS_TOKEN_FAILURE);

export const FETCH_ADDITIONAL_ACCESS_TOKEN_SUCCESS =
  "app/vimo-login/actions/authActions/FETCH_ADDITIONAL_ACCESS_TOKEN_SUCCESS";
export const fetchAdditionalAccessTokenSuccess = createAction<AdditionalAccessToken[]>(
  FETCH_ADDITIONAL_ACCESS_TOKEN_SUCCESS,
);

/** Dispatched when the renewal of an expired token starts, so that no request uses the old one. */
export const REMOVE_EXPIRED_TOKEN = "app/vimo-login/actions/authActions/REMOVE_EXPIRED_TOKEN";
export const removeExpiredToken = createAction(REMOVE_EXPIRED_TOKEN);

export const REFRESH_TOKEN_SUCCESS = "app/vimo-login/actions/authActions/REFRESH_TOKEN_SUCCESS";
export const refreshTokenSuccess = createAction<TokenRecord>(REFRESH_TOKEN_SUCCESS);

export const REFRESH_ADDITIONAL_ACCESS_TOKEN_SUCCESS =
  "app/vimo-login/actions/authActions/REFRESH_ADDITIONAL_ACCESS_TOKEN_SUCCESS";
export const refreshAdditionalAccessTokenSuccess = createAction<AdditionalAccessToken>(
  REFRESH_ADDITIONAL_ACCESS_TOKEN_SUCCESS,
);

/** Starts the sign-out. The payload is true if the app forces it. */
export const signOut = createAction<boolean | undefined>(SIGN_OUT_START);
