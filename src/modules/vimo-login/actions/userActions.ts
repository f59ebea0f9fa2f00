// Actions for the customer's configuration, which names their features.
import { createAction } from "@reduxjs/toolkit";
import type { UserConfig } from "@/framework/system/types";

export const INIT_USER_STATE = "app/vimo-login/actions/userActions/INIT_USER_STATE";
export const initUserState = createAction(INIT_USER_STATE);

export const fetchUserConfigStarted = createAction("app/vimo-login/actions/userActions/FETCH_USER_CONFIG_STARTED");

/** Dispatched when the configuration is in the state. */
export const FETCH_USER_CONFIG_SUCCESS = "app/vimo-login/actions/userActions/FETCH_USER_CONFIG_SUCCESS";
export const fetchUserConfigSuccess = createAction(FETCH_USER_CONFIG_SUCCESS);

export const FETCH_USER_CONFIG_FAILURE = "app/vimo-login/actions/userActions/FETCH_USER_CONFIG_FAILURE";
export const fetchUserConfigFailure = createAction<unknown>(FETCH_USER_CONFIG_FAILURE);

export const updateUserConfigReceived = createAction<UserConfig>(
  "app/vimo-login/actions/userActions/UPDATE_NEW_USER_CONFIG",
);

/** Dispatched if a later fetch in the background fails. The customer keeps the current configuration. */
export const FETCH_POST_LOGIN_CONFIG_ERROR = "app/vimo-login/actions/userActions/FETCH_POST_LOGIN_CONFIG_ERROR";
export const fetchPostLoginConfigError = createAction(FETCH_POST_LOGIN_CONFIG_ERROR);
