// Actions that report the progress of requests to the customer-state store, which holds the terms that the customer has
// accepted.
import { createAction } from "@reduxjs/toolkit";
import type { CustomerStateEntry } from "@/src/shared/identity/types";

export const getCustomerStateStarted = createAction("app/vimo-login/actions/termsActions/GET_CUSTOMER_STATE_STARTED");

export const getCustomerStateSuccess = createAction<readonly CustomerStateEntry[]>(
  "app/vimo-login/actions/termsActions/GET_CUSTOMER_STATE_SUCCESS",
);

export const getCustomerStateFailed = createAction<unknown>(
  "app/vimo-login/actions/termsActions/GET_CUSTOMER_STATE_FAILED",
);

export const setCustomerStateStarted = createAction("app/vimo-login/actions/termsActions/SET_CUSTOMER_STATE_STARTED");

export const setCustomerStateSuccess = createAction<unknown>(
  "app/vimo-login/actions/termsActions/SET_CUSTOMER_STATE_SUCCESS",
);

export const setCustomerStateFailed = createAction<unknown>(
  "app/vimo-login/actions/termsActions/SET_CUSTOMER_STATE_FAILED",
);
