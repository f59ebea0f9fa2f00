// What the customer accepted, saved on the device. The next customer starts without it.
import { createReducer, type UnknownAction } from "@reduxjs/toolkit";
import dayjs from "dayjs";
import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL, SIGN_OUT } from "@/framework/actionTypes";
import { fetchTncStateFailure, fetchTncStateSuccess } from "../actions/featuresActions";
import type { TncState } from "../types";

export const tncInitState: TncState = {
  tncKey: "",
  tncState: {},
  error: null,
  tncStateFetchTime: "2001-01-01T01:01:01Z",
};

const RESETS: readonly string[] = [SIGN_OUT, CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL];
const isReset = (action: UnknownAction) => RESETS.includes(action.type);

export const featuresReducer = createReducer(tncInitState, (builder) => {
  builder
    .addCase(fetchTncStateSuccess, (state, { payload, meta }) => ({
      ...state,
      tncKey: payload.custKey,
      tncState: payload.custValue,
      tncStateFetchTime: dayjs(meta.time).format("YYYY-MM-DDTHH:mm:ss.SSSZ"),
    }))
    .addCase(fetchTncStateFailure, (state, { payload }) => {
      state.error = payload || {};
    })
    .addMatcher(isReset, () => tncInitState);
});
