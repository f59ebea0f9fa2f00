// The customer's record of accepted terms, saved on the phone. Each sign-in resets it, since the last customer may not
// have signed out: they can leave the sign-in before they have set a PIN.
import { createReducer, isAnyOf } from "@reduxjs/toolkit";
import dayjs from "dayjs";
import { PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";
import { fetchTncStateFailure, fetchTncStateSuccess, putTncStateFailure } from "../actions/tncActions";
import { NEVER } from "../selectors";
import type { TncState } from "../types";

export const tncInitState: TncState = {
  tncKey: "",
  tncState: {},
  error: null,
  tncStateFetchTime: NEVER,
};

const isFailure = isAnyOf(fetchTncStateFailure, putTncStateFailure);

export const tncReducer = createReducer(tncInitState, (builder) => {
  builder
    .addCase(fetchTncStateSuccess, (state, { payload, meta }) => ({
      ...state,
      tncKey: payload.custKey,
      tncState: payload.custValue,
      tncStateFetchTime: dayjs(meta.time).format("YYYY-MM-DDTHH:mm:ss.SSSZ"),
    }))
    // The customer may accept terms on another device while the app is locked.
    .addCase(PASSCODE_NOT_PASS, (state) => {
      state.tncStateFetchTime = NEVER;
    })
    .addCase(FETCH_ACCESS_TOKEN_SUCCESS, () => tncInitState)
    .addMatcher(isFailure, (state, { payload }) => {
      state.error = payload || {};
    });
});
