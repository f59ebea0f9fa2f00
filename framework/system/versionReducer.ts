// Stores data about the device and the build. New reports are merged into the old ones, and nothing deletes them.
import { createReducer } from "@reduxjs/toolkit";
import { VersionInitialState } from "./initialStates";
import { storeBuildInfo } from "./stateActions";

export const versionReducer = createReducer(VersionInitialState, (builder) => {
  builder.addCase(storeBuildInfo, (state, { payload }) => {
    Object.assign(state, payload);
  });
});
