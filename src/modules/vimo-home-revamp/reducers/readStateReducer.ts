import { createReducer } from "@reduxjs/toolkit";
import * as actions from "@/src/shared/customer/actions/readStateActions";
import type { FeaturesState } from "@/src/shared/customer/types";

const initial: FeaturesState = { readState: {}, readStateIsLoaded: false };

export const readStateReducer = createReducer(initial, (builder) => {
  builder
    .addCase(actions.FETCH_READ_STATE_REQUEST, () => initial)
    .addCase(actions.fetchReadStateSuccess, (_state, { payload }) => ({
      readState: payload ?? initial.readState,
      readStateIsLoaded: true,
    }))
    .addCase(actions.fetchReadStateFailure, () => ({ ...initial, readStateIsLoaded: true }))
    .addCase(actions.refreshReadStateSuccess, (state, { payload }) => ({
      ...state,
      readState: payload ?? initial.readState,
    }));
});
