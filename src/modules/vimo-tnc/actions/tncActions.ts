// The customer's record of accepted terms: read, written and, for tests, emptied.
import { createAction } from "@reduxjs/toolkit";
import type { TncRecord } from "../types";

export const fetchTncStateRequest = createAction("app/vimo-tnc/actions/featuresActions/FETCH_TNC_STATE_REQUEST");

/** Also follows a write, with the record just written. */
export const FETCH_TNC_STATE_SUCCESS = "app/vimo-tnc/actions/featuresActions/FETCH_TNC_STATE_SUCCESS";
export const fetchTncStateSuccess = createAction(
  FETCH_TNC_STATE_SUCCESS,
  // The time comes along, so that the reducer gives the same for the same action.
  (payload: { custKey: string; custValue: TncRecord }) => ({ payload, meta: { time: Date.now() } }),
);

export const FETCH_TNC_STATE_FAILURE = "app/vimo-tnc/actions/featuresActions/FETCH_TNC_STATE_FAILURE";
export const fetchTncStateFailure = createAction<unknown>(FETCH_TNC_STATE_FAILURE);

export const putTncStateRequest = createAction<TncRecord>("app/vimo-tnc/actions/featuresActions/PUT_TNC_STATE_REQUEST");

export const putTncStateSuccess = createAction<TncRecord>("app/vimo-tnc/actions/featuresActions/PUT_TNC_STATE_SUCCESS");

export const putTncStateFailure = createAction<unknown>("app/vimo-tnc/actions/featuresActions/PUT_TNC_STATE_FAILURE");

export const resetTncStateRequest = createAction("app/vimo-tnc/actions/featuresActions/RESET_TNC_STATE_REQUEST");

const RESET_CUSTOMER_STATE_REQUEST = "app/vimo-tnc/actions/featuresActions/RESET_CUSTOMER_STATE_REQUEST";
export const resetCustomerStateRequest = createAction<{ channel?: string; custKey?: string }>(
  RESET_CUSTOMER_STATE_REQUEST,
);
