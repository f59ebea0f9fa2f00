import { createReducer } from "@reduxjs/toolkit";
import * as actions from "@/src/shared/services/actions/webinarActions";
import type { WebinarState } from "@/src/shared/services/webinarTypes";

const webinarListInitState: WebinarState = { data: { retrieveWebinarResponse: [] }, redDot: false };

export const webinarReducer = createReducer(webinarListInitState, (builder) => {
  builder
    .addCase(actions.FETCH_WEBINAR_LIST_REQUEST, () => webinarListInitState)
    .addCase(actions.fetchWebinarListSuccess, (state, { payload }) => ({ ...state, data: payload }))
    .addCase(actions.fetchWebinarListFailure, (state, { payload }) => ({ ...state, error: payload }))
    .addCase(actions.enableWebinarRedDot, (state) => ({ ...state, redDot: true }))
    .addCase(actions.disableWebinarRedDot, (state) => ({ ...state, redDot: false }));
});
