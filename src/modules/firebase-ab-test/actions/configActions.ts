import { createAction } from "@reduxjs/toolkit";

const FETCH_REMOTE_CONFIG_START = "app/firebase-ab-test/actions/configActions/FETCH_REMOTE_CONFIG_START";
export const fetchRemoteConfigStart = createAction(FETCH_REMOTE_CONFIG_START);

/** Asks the service even when the kept parameters are fresh. */
const FETCH_REMOTE_CONFIG_DEBUG_START = "app/firebase-ab-test/actions/configActions/FETCH_REMOTE_CONFIG_DEBUG_START";
export const fetchRemoteConfigDebugStart = createAction(FETCH_REMOTE_CONFIG_DEBUG_START);

const FETCH_REMOTE_CONFIG_SUCCESS = "app/firebase-ab-test/actions/configActions/FETCH_REMOTE_CONFIG_SUCCESS";
export const fetchRemoteConfigSuccess = createAction<{ remoteConfigs: Readonly<Record<string, string>> }>(
  FETCH_REMOTE_CONFIG_SUCCESS,
);

const UPDATE_GA_GROUP_ID = "app/firebase-ab-test/actions/configActions/UPDATE_GA_GROUP_ID";
export const updateGaGroupId = createAction<{ groupIdsStr: string }>(UPDATE_GA_GROUP_ID);
