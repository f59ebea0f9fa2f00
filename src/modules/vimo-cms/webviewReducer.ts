import { createReducer } from "@reduxjs/toolkit";
import { SIGN_OUT } from "@/framework/actionTypes";
import { setMessageToCmsWebview, unsetMessageToCmsWebview } from "./actions";
import type { CmsWebviewState } from "./types";

const initial: CmsWebviewState = {};

export const webviewReducer = createReducer(initial, (builder) => {
  builder
    .addCase(setMessageToCmsWebview, (_state, { payload }) => ({ messageToCmsWebview: payload }))
    .addCase(unsetMessageToCmsWebview, () => initial)
    // The next customer's page would get it.
    .addCase(SIGN_OUT, () => initial);
});
