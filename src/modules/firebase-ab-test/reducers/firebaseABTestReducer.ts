import { createReducer } from "@reduxjs/toolkit";
import type { FirebaseABTestState } from "@/src/shared/analytics/experimentTypes";
import { fetchRemoteConfigSuccess, updateGaGroupId } from "../actions/configActions";

const defaultInitialState: FirebaseABTestState = {};

export const firebaseABTestReducer = createReducer(defaultInitialState, (builder) => {
  builder
    .addCase(fetchRemoteConfigSuccess, (state, { payload }) => ({ ...state, remoteConfigs: payload.remoteConfigs }))
    .addCase(updateGaGroupId, (state, { payload }) => ({ ...state, groupIdsStr: payload.groupIdsStr }));
});
