import { createReducer } from "@reduxjs/toolkit";
import { reloadWebview, setMessageToCmsWebview, unsetMessageToCmsWebview } from "./actions";
import type { CmsWebviewState } from "./types";

const initial: CmsWebviewState = { reload: { isReload: false, uniqueID: "" } };

export const webviewReducer = createReducer(initial, (builder) => {
  builder
    .addCase(reloadWebview, (state, { payload }) => ({ ...state, reload: payload }))
    .addCase(setMessageToCmsWebview, (state, { payload }) => ({ ...state, messageToCmsWebview: payload }))
    .addCase(unsetMessageToCmsWebview, ({ reload }) => ({ reload }));
});
