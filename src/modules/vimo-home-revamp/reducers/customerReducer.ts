import { createReducer } from "@reduxjs/toolkit";
import { SIGN_OUT } from "@/framework/actionTypes";
import { isFilled } from "@/framework/system/isFilled";
import {
  fetchCustomerFailure,
  fetchCustomerRequest,
  fetchCustomerSuccess,
} from "@/src/shared/customer/actions/customerActions";
import type { CustomerState } from "@/src/shared/customer/types";
import { UserSession } from "@/src/shared/customer/UserSession";

const initial: CustomerState = { customer: {}, error: {} };

/** Returns the record that came with the customer's configuration, before the home feature loaded. */
const fromSession = (): CustomerState => ({ customer: UserSession.getUserSession().consumerLogin ?? {}, error: {} });

export const customerReducer = createReducer(fromSession, (builder) => {
  builder
    .addCase(fetchCustomerRequest, () => initial)
    .addCase(fetchCustomerSuccess, (state, { payload }) =>
      payload && isFilled(payload) ? { ...state, customer: payload } : state,
    )
    .addCase(fetchCustomerFailure, (state, { payload }) => (isFilled(payload) ? { ...state, error: payload } : state))
    // Don't use `fromSession` here: the session may still hold the record of the customer who signs out.
    .addCase(SIGN_OUT, () => initial);
});
