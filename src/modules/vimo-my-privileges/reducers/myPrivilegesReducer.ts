import { createReducer } from "@reduxjs/toolkit";
import { SIGN_OUT } from "@/framework/actionTypes";
import { setTabState } from "../actions/myPrivilegesActions";
import { type PrivilegesState, TAB_STATE_EVENTS, TAB_STATE_OFFERS } from "../types";

const initial: PrivilegesState = { tabState: TAB_STATE_EVENTS };

export const myPrivilegesReducer = createReducer(initial, (builder) => {
  builder
    .addCase(setTabState, (state, { payload }) => {
      state.tabState = payload?.tabState === TAB_STATE_EVENTS ? TAB_STATE_EVENTS : TAB_STATE_OFFERS;
    })
    .addCase(SIGN_OUT, () => initial);
});
