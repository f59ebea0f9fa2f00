import { createReducer } from "@reduxjs/toolkit";
import { SIGN_OUT } from "@/framework/actionTypes";
import type { FirebaseABTestState } from "@/src/shared/analytics/experimentTypes";
import { fetchRemoteConfigSuccess, updateGaGroupId } from "../actions/configActions";

const defaultInitialState: FirebaseABTestState = {};

export const firebaseABTestReducer = createReducer(defaultInitialState, (builder) => {
  builder
    .addCase(SIGN_OUT, () => defaultInitialState)
    .addCase(fetchRemoteConfigSuccess, (state, { payload }) => ({ ...state, remoteConfigs: payload.remoteConfigs }))
    .addCase(updateGaGroupId, (state, { payload }) => ({ ...state, groupIdsStr: payload.groupIdsStr }));
});
