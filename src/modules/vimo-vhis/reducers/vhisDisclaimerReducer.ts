import { createReducer } from "@reduxjs/toolkit";
import { HIDE_ALL_BANNER, SHOW_BANNER, USER_CHANGE_LOCALE } from "@/framework/actionTypes";
import { isFilled } from "@/framework/system/isFilled";
import { fetchCustomerSuccess } from "@/src/shared/customer/actions/customerActions";
import * as actions from "@/src/shared/stepBonus/actions/consentActions";
import type { VhisDisclaimerState } from "@/src/shared/stepBonus/types";

const disclaimerInitState: VhisDisclaimerState = {
  loadingVhis: false,
  fetchPoliciesError: false,
  error: null,
  version: "",
  lastUpdateTime: "",
  isAcceptedDisclaimer: false,
  isJoinedJovGoal: false,
  policies: [],
  isReadyForPopUp: false,
};

export const vhisDisclaimerReducer = createReducer(disclaimerInitState, (builder) => {
  builder
    .addCase(actions.vhisDisclaimerFetchRequest, (state) => ({ ...state, loadingVhis: true }))
    .addCase(actions.fetchVhisDisclaimStateSuccess, (state, { payload }) => ({
      ...state,
      disclaimer: { ...payload },
      error: null,
    }))
    .addCase(actions.fetchVhisDisclaimStateFailure, (state, { payload: error = {} }) => ({
      ...state,
      error,
      loadingVhis: false,
      disclaimer: { ...state.disclaimer, error },
    }))
    .addCase(actions.fetchJovGoalPoliciesSuccess, (state, { payload }) => ({
      ...state,
      ...payload,
      fetchPoliciesError: false,
      loadingVhis: false,
    }))
    .addCase(actions.fetchJovGoalPoliciesFailure, (state) => ({
      ...state,
      fetchPoliciesError: true,
      loadingVhis: false,
    }))
    // Clears the error if the home screen has failed to load the customer's policies: this record contains them.
    .addCase(fetchCustomerSuccess, (state, { payload }) =>
      isFilled(payload) && !payload?.isCache ? { ...state, fetchPoliciesError: false } : state,
    )
    .addCase(actions.setIsStoringConsent, (state, { payload }) => ({ ...state, isStoringConsent: payload }))
    .addCase(SHOW_BANNER, (state) => ({ ...state, isReadyForPopUp: false }))
    .addCase(USER_CHANGE_LOCALE, (state) => ({ ...state, isReadyForPopUp: false }))
    .addCase(HIDE_ALL_BANNER, (state) => ({ ...state, isReadyForPopUp: true }));
});
