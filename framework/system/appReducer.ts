// Stores the last errors, and what happened to the question about notifications. Only the latter survives a sign-out.
import { createReducer } from "@reduxjs/toolkit";
import {
  ANDROID_BACK_TO_EXIT,
  APP_INIT,
  APP_START,
  CLEAR_PERSISTED_DATA,
  CLEAR_PERSISTED_DATA_FOR_REINSTALL,
  SIGN_OUT,
} from "../actionTypes";
import { emptyRecord } from "../empty";
import {
  fetchAppConfigFailure,
  fetchAppConfigStarted,
  fetchAppConfigSuccess,
  loadUserConfigFailure,
  setIsRequestedOSNotification,
  setRequestNotificationPermissionTimestamp,
} from "./appActions";
import { AppInitialState } from "./initialStates";
import { isFilled } from "./isFilled";
import { startAppFailure } from "./stateActions";
import type { AppSlice } from "./types";

/**
 * Resets the state for the next customer. Keeps what happened to the question about notifications, because the phone
 * asks it only once per installation.
 */
function withoutCustomer(state: AppSlice): AppSlice {
  const { isRequestedOSNotification, requestNotificationPermissionTimestamp } = state;
  return {
    ...AppInitialState,
    isRequestedOSNotification,
    ...(requestNotificationPermissionTimestamp && { requestNotificationPermissionTimestamp }),
  };
}

/**
 * Forgets that the customer left the app with the back button. Launches need this, too: the flag is saved, and the
 * process may have ended since.
 */
function clearBackToExit(state: AppSlice): void {
  state.androidBackToExit = false;
}

export const appReducer = createReducer(AppInitialState, (builder) => {
  builder
    .addCase(CLEAR_PERSISTED_DATA, withoutCustomer)
    .addCase(SIGN_OUT, withoutCustomer)
    .addCase(CLEAR_PERSISTED_DATA_FOR_REINSTALL, () => AppInitialState)
    .addCase(fetchAppConfigStarted, (state) => {
      state.appConfigError = emptyRecord;
    })
    .addCase(fetchAppConfigSuccess, (state) => {
      state.appConfigError = emptyRecord;
    })
    .addCase(fetchAppConfigFailure, (state, { payload }) => {
      if (isFilled(payload)) state.appConfigError = payload;
    })
    .addCase(APP_START, clearBackToExit)
    .addCase(APP_INIT, clearBackToExit)
    .addCase(ANDROID_BACK_TO_EXIT, (state) => {
      state.androidBackToExit = true;
    })
    .addCase(loadUserConfigFailure, (state, { payload }) => {
      if (isFilled(payload)) state.error = payload;
    })
    .addCase(startAppFailure, (state, { type, payload }) => {
      state.appStartError = { type, payload };
    })
    .addCase(setRequestNotificationPermissionTimestamp, (state, { payload }) => {
      state.requestNotificationPermissionTimestamp = payload;
    })
    .addCase(setIsRequestedOSNotification, (state, { payload }) => {
      state.isRequestedOSNotification = payload === true;
    });
});
