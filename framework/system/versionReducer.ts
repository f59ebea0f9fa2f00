// The device and the build. Each report is laid over the last one, and nothing clears it.
import { createReducer } from "@reduxjs/toolkit";
import { VersionInitialState } from "./initialStates";
import { storeBuildInfo } from "./stateActions";

export const versionReducer = createReducer(VersionInitialState, (builder) => {
  builder.addCase(storeBuildInfo, (state, { payload }) => {
    Object.assign(state, payload);
  });
});
