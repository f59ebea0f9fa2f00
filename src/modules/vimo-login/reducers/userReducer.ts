// Holds the outcome of the fetches of the customer's configuration. The configuration itself is in the system's state.
import { createReducer } from "@reduxjs/toolkit";
import { APP_START } from "@/framework/actionTypes";
import { isFilled } from "@/framework/system/isFilled";
import type { UserFetchState } from "@/src/shared/identity/types";
import * as actions from "../actions/userActions";

export const UserInitialState: UserFetchState = { postLoginError: false };

export const userReducer = createReducer(UserInitialState, (builder) => {
  builder
    .addCase(APP_START, (state) => {
      delete state.userConfig;
    })
    .addCase(actions.updateUserConfigReceived, (state, { payload }) => {
      if (isFilled(payload)) state.userConfig = payload;
    })
    .addCase(actions.fetchUserConfigFailure, (state, { payload }) => {
      if (payload) state.error = payload;
    })
    // Clears the last error: the new fetch may succeed, and code that waits for the customer's record must know that
    // it's running.
    .addCase(actions.fetchUserConfigStarted, (state) => {
      state.postLoginError = false;
    })
    .addCase(actions.fetchPostLoginConfigError, (state) => {
      state.postLoginError = true;
    })
    .addCase(actions.INIT_USER_STATE, () => UserInitialState);
});
