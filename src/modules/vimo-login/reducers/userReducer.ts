// How the fetches of the customer's configuration went. The configuration itself lies with the system.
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
    // The next fetch may go well, and those who wait for the customer's record have to know that one is under way.
    .addCase(actions.fetchUserConfigStarted, (state) => {
      state.postLoginError = false;
    })
    .addCase(actions.fetchPostLoginConfigError, (state) => {
      state.postLoginError = true;
    })
    .addCase(actions.INIT_USER_STATE, () => UserInitialState);
});
