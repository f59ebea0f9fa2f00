import { createReducer } from "@reduxjs/toolkit";
import { qualtricsInitProjectRequest, qualtricsInitProjectSuccess } from "../actions/deepLinkActions";
import type { SurveyState } from "../types";

const initialState: SurveyState = { init: false };

export const qualtricsReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(qualtricsInitProjectRequest, (state) => {
      state.init = false;
    })
    .addCase(qualtricsInitProjectSuccess, (state) => {
      state.init = true;
    });
});
