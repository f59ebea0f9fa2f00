import { createReducer } from "@reduxjs/toolkit";
import { SIGN_OUT } from "@/framework/actionTypes";
import { cacheValue, clearCacheValue, sendPostMessageToWebView } from "@/src/shared/webPages/actions/navAction";
import type { WebViewState } from "@/src/shared/webPages/types";

const initialState: WebViewState = {
  custStateApiUrl: "",
  sendingPostMessage: undefined,
  cacheValues: {},
};

const isPresent = (value: unknown): boolean => value !== undefined && value !== null && value !== "";

export const webviewReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(sendPostMessageToWebView, (state, { payload }) => {
      state.sendingPostMessage = payload;
    })
    .addCase(cacheValue, (state, { payload: { id, value } }) => {
      // Pages choose the ids. An assignment to `cacheValues["__proto__"]` would change the prototype. In a new object,
      // this is an ordinary key.
      if (id && isPresent(value)) state.cacheValues = { ...state.cacheValues, [id]: value };
    })
    .addCase(clearCacheValue, (state, { payload: { id } }) => {
      if (id) delete state.cacheValues[id];
    })
    // The next customer's pages must not find these values.
    .addCase(SIGN_OUT, (state) => ({ ...state, sendingPostMessage: undefined, cacheValues: {} }));
});
