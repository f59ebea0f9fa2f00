// Requests to the customer-state store. The caller names the actions that report the result.
import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { WebinarRedDots } from "../types";

/** Reads a key's value, which is JSON. The value is URI-decoded first, unless `withoutDecodeResponse` is set. */
export const FETCH_MULE_CUST_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/FETCH_MULE_CUST_STATE_REQUEST";
export const fetchMuleCustStateRequest = (
  custKey: string,
  successAction: string,
  failureAction: string,
  withoutDecodeResponse = false,
) => ({ type: FETCH_MULE_CUST_STATE_REQUEST, custKey, successAction, failureAction, withoutDecodeResponse });

/** Writes a key if its text has changed, and then dispatches `refreshAction`, which may be "". */
export const UPDATE_MULE_CUST_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/UPDATE_MULE_CUST_STATE_REQUEST";
export const updateMuleCustState = (
  custKey: string,
  originalValue: string,
  newValue: string,
  refreshAction: string,
  withoutEncodeURI = false,
) => ({
  type: UPDATE_MULE_CUST_STATE_REQUEST,
  refreshAction,
  payload: { newValue, custKey, originalValue, withoutEncodeURI },
});

/** Empties a key. */
export const RESET_MULE_CUST_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/RESET_MULE_CUST_STATE_REQUEST";
export const resetMuleCustState = (refreshAction: string, custKey: string) => ({
  type: RESET_MULE_CUST_STATE_REQUEST,
  refreshAction,
  custKey,
});

// The webinars that the customer has opened

export const FETCH_MULE_RED_DOT_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/FETCH_MULE_RED_DOT_STATE_REQUEST";
export const FETCH_MULE_RED_DOT_STATE_SUCCESS =
  "app/vimo-home-revamp/actions/muleCustStateActions/FETCH_MULE_RED_DOT_STATE_SUCCESS";
const FETCH_MULE_RED_DOT_STATE_FAILURE =
  "app/vimo-home-revamp/actions/muleCustStateActions/FETCH_MULE_RED_DOT_STATE_FAILURE";
export const fetchMuleRedDotStateSuccess = createAction<WebinarRedDots | undefined>(FETCH_MULE_RED_DOT_STATE_SUCCESS);
export const fetchMuleRedDotStateFailure = createAction<SerializedError | undefined>(FETCH_MULE_RED_DOT_STATE_FAILURE);
export const fetchMuleRedDotStateRequest = () => ({
  type: FETCH_MULE_RED_DOT_STATE_REQUEST,
  successAction: FETCH_MULE_RED_DOT_STATE_SUCCESS,
  failureAction: FETCH_MULE_RED_DOT_STATE_FAILURE,
});

/** Reads the opened webinars again. The result arrives in the same actions as that of the first read. */
export const REFRESH_MULE_RED_DOT_STATE_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/REFRESH_MULE_RED_DOT_STATE_REQUEST";

/** Counts a click on each of these webinars. */
export const UPDATE_MULE_RED_DOT_REQUEST =
  "app/vimo-home-revamp/actions/muleCustStateActions/UPDATE_MULE_RED_DOT_REQUEST";
export const updateMuleRedDotState = createAction(
  UPDATE_MULE_RED_DOT_REQUEST,
  (clickedWebinarEventIds: readonly string[]) => ({ payload: { clickedWebinarEventIds } }),
);
