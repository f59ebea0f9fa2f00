import { createReducer } from "@reduxjs/toolkit";
import { setMessageToCmsWebview, unsetMessageToCmsWebview } from "./actions";
import type { CmsWebviewState } from "./types";

const initial: CmsWebviewState = {};

export const webviewReducer = createReducer(initial, (builder) => {
  builder
    .addCase(setMessageToCmsWebview, (_state, { payload }) => ({ messageToCmsWebview: payload }))
    .addCase(unsetMessageToCmsWebview, () => initial);
});
