// Actions for the read state: the list of what the customer has already seen. Red dots and one-time pop-ups depend on
// it. A first read empties the list until the response arrives, but a refresh keeps it. So each has its own actions.
import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { ReadState, ReadStateEntry } from "../types";

export const FETCH_READ_STATE_REQUEST = "app/vimo-home-revamp/actions/featuresActions/FETCH_READ_STATE_REQUEST";
export const FETCH_READ_STATE_SUCCESS = "app/vimo-home-revamp/actions/featuresActions/FETCH_READ_STATE_SUCCESS";
export const FETCH_READ_STATE_FAILURE = "app/vimo-home-revamp/actions/featuresActions/FETCH_READ_STATE_FAILURE";
export const fetchReadStateSuccess = createAction<ReadState | undefined>(FETCH_READ_STATE_SUCCESS);
export const fetchReadStateFailure = createAction<SerializedError | undefined>(FETCH_READ_STATE_FAILURE);
export const fetchReadStateRequest = () => ({
  type: FETCH_READ_STATE_REQUEST,
  successAction: FETCH_READ_STATE_SUCCESS,
  failureAction: FETCH_READ_STATE_FAILURE,
});

/** Reads the read state again. The current list stays until the response arrives. */
export const REFRESH_READ_STATE_REQUEST = "app/vimo-home-revamp/actions/featuresActions/REFRESH_READ_STATE_REQUEST";
export const REFRESH_READ_STATE_SUCCESS = "app/vimo-home-revamp/actions/featuresActions/REFRESH_READ_STATE_SUCCESS";
export const REFRESH_READ_STATE_FAILURE = "app/vimo-home-revamp/actions/featuresActions/REFRESH_READ_STATE_FAILURE";
export const refreshReadStateSuccess = createAction<ReadState | undefined>(REFRESH_READ_STATE_SUCCESS);
export const refreshReadStateRequest = () => ({
  type: REFRESH_READ_STATE_REQUEST,
  successAction: REFRESH_READ_STATE_SUCCESS,
  failureAction: REFRESH_READ_STATE_FAILURE,
});

export type ReadStateRequest = ReturnType<typeof fetchReadStateRequest | typeof refreshReadStateRequest>;

/** Stores a new list, merged with the current one. Does nothing while the current one is unknown. */
export const UPDATE_READ_STATE_REQUEST = "app/vimo-home-revamp/actions/featuresActions/UPDATE_READ_STATE_REQUEST";
export const updateReadState = createAction(
  UPDATE_READ_STATE_REQUEST,
  (newReadStateFeatures: readonly ReadStateEntry[]) => ({ payload: { newReadStateFeatures } }),
);

/** For testers: marks everything as new again. */
export const RESET_READ_STATE_REQUEST = "app/vimo-home-revamp/actions/featuresActions/RESET_READ_STATE_REQUEST";
export const resetReadState = createAction(RESET_READ_STATE_REQUEST);
