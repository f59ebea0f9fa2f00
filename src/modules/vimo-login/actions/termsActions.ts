// The customer's record of accepted terms, read from the customer-state store and written to it.
import { createAction } from "@reduxjs/toolkit";
import type { CustomerStateEntry } from "@/src/shared/identity/types";

const GET_CUSTOMER_STATE_STARTED = "app/vimo-login/actions/termsActions/GET_CUSTOMER_STATE_STARTED";
export const getCustomerStateStarted = createAction(GET_CUSTOMER_STATE_STARTED);

const GET_CUSTOMER_STATE_SUCCESS = "app/vimo-login/actions/termsActions/GET_CUSTOMER_STATE_SUCCESS";
export const getCustomerStateSuccess = createAction<readonly CustomerStateEntry[]>(GET_CUSTOMER_STATE_SUCCESS);

const GET_CUSTOMER_STATE_FAILED = "app/vimo-login/actions/termsActions/GET_CUSTOMER_STATE_FAILED";
export const getCustomerStateFailed = createAction<unknown>(GET_CUSTOMER_STATE_FAILED);

const SET_CUSTOMER_STATE_STARTED = "app/vimo-login/actions/termsActions/SET_CUSTOMER_STATE_STARTED";
export const setCustomerStateStarted = createAction(SET_CUSTOMER_STATE_STARTED);

const SET_CUSTOMER_STATE_SUCCESS = "app/vimo-login/actions/termsActions/SET_CUSTOMER_STATE_SUCCESS";
export const setCustomerStateSuccess = createAction<unknown>(SET_CUSTOMER_STATE_SUCCESS);

const SET_CUSTOMER_STATE_FAILED = "app/vimo-login/actions/termsActions/SET_CUSTOMER_STATE_FAILED";
export const setCustomerStateFailed = createAction<unknown>(SET_CUSTOMER_STATE_FAILED);
