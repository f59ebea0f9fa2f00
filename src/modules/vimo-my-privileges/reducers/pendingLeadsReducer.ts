// The leads whose result the customer doesn't know yet. Stores only random ids.
import { createAction, createReducer } from "@reduxjs/toolkit";
import { emptyList } from "@/framework/empty";
import { FETCH_ACCESS_TOKEN_SUCCESS } from "@/net/auth/tokenActions";

export const leadSent = createAction<string>("app/vimo-my-privileges/leads/LEFT");
export const leadSettled = createAction<string>("app/vimo-my-privileges/leads/SETTLED");

export const pendingLeadsReducer = createReducer<readonly string[]>(emptyList, (builder) => {
  builder
    .addCase(leadSent, (ids, { payload }) => [...ids, payload])
    .addCase(leadSettled, (ids, { payload }) => ids.filter((id) => id !== payload))
    // Another customer may have signed in.
    .addCase(FETCH_ACCESS_TOKEN_SUCCESS, () => emptyList);
});

declare module "@/framework/state" {
  interface PersistedState {
    "vimo-my-privileges-leads"?: readonly string[];
  }
}
