// Actions that read, write and, for tests, reset the customer's record of accepted terms.
import { createAction } from "@reduxjs/toolkit";
import type { TncRecord } from "../types";

export const fetchTncStateRequest = createAction("app/vimo-tnc/actions/featuresActions/FETCH_TNC_STATE_REQUEST");

/** Dispatched after a write, too, with the new record. */
export const FETCH_TNC_STATE_SUCCESS = "app/vimo-tnc/actions/featuresActions/FETCH_TNC_STATE_SUCCESS";
export const fetchTncStateSuccess = createAction(
  FETCH_TNC_STATE_SUCCESS,
  // Contains the time, so that the reducer stays pure.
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
