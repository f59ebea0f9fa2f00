import { createAction } from "@reduxjs/toolkit";

export const fetchRemoteConfigStart = createAction(
  "app/firebase-ab-test/actions/configActions/FETCH_REMOTE_CONFIG_START",
);

/** Fetches the parameters again, even if the cached ones haven't expired. */
export const fetchRemoteConfigDebugStart = createAction(
  "app/firebase-ab-test/actions/configActions/FETCH_REMOTE_CONFIG_DEBUG_START",
);

export const fetchRemoteConfigSuccess = createAction<{ remoteConfigs: Readonly<Record<string, string>> }>(
  "app/firebase-ab-test/actions/configActions/FETCH_REMOTE_CONFIG_SUCCESS",
);

export const updateGaGroupId = createAction<{ groupIdsStr: string }>(
  "app/firebase-ab-test/actions/configActions/UPDATE_GA_GROUP_ID",
);
