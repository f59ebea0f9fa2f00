// Holds whether the customer-state store has an entry on the customer's terms. Survives the sign-out.
import { createReducer, isAnyOf } from "@reduxjs/toolkit";
import { isFilled } from "@/framework/system/isFilled";
import type { TermsState } from "@/src/shared/identity/types";
import * as actions from "../actions/termsActions";

export const CustomerInitialState: TermsState = { tncStatus: null };

const isFailure = isAnyOf(actions.getCustomerStateFailed, actions.setCustomerStateFailed);

export const termsReducer = createReducer(CustomerInitialState, (builder) => {
  builder
    .addCase(actions.getCustomerStateSuccess, (state, { payload }) => {
      const [entry] = payload ?? [];
      if (entry) state.tncStatus = typeof entry.custValue === "string" && entry.custValue !== "";
    })
    .addCase(actions.setCustomerStateSuccess, (state, { payload }) => {
      if (isFilled(payload)) state.tncStatus = true;
    })
    .addMatcher(isFailure, (state, { payload }) => {
      if (payload) state.error = payload;
    });
});
