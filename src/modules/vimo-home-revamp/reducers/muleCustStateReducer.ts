import { createReducer } from "@reduxjs/toolkit";
import * as actions from "@/src/shared/customer/actions/muleCustStateActions";
import type { MuleCustState } from "@/src/shared/customer/types";

const initial: MuleCustState = {};

const withoutRedDot = (state: MuleCustState): MuleCustState => ({ ...state, redDot: undefined });

export const muleCustStateReducer = createReducer(initial, (builder) => {
  builder
    .addCase(actions.FETCH_MULE_RED_DOT_STATE_REQUEST, withoutRedDot)
    .addCase(actions.REFRESH_MULE_RED_DOT_STATE_REQUEST, withoutRedDot)
    .addCase(actions.fetchMuleRedDotStateSuccess, (_state, { payload }) => ({ redDot: payload }))
    .addCase(actions.fetchMuleRedDotStateFailure, (_state, { payload }) => ({ error: payload ?? "" }));
});
