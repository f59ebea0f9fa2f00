import { createReducer } from "@reduxjs/toolkit";
import {
  PAGE_LOADED,
  PAGE_LOADING,
  PAGE_PARTIAL_LOADED,
  PASSCODE_NOT_PASS,
  SIGN_OUT,
  VIMO_HOME_REVAMP_APPEARED,
  VIMO_HOME_REVAMP_DISAPPEARED,
} from "@/framework/actionTypes";
import {
  fetchReferralStateFailure,
  fetchReferralStateRequest,
  fetchReferralStateSuccess,
  registrationFailed,
  setTabState,
  updateDetailsPageInfo,
  updateSubmittedForm,
} from "../actions/myPrivilegesActions";
import { type PrivilegesState, type ReferralEnrollmentEntry, TAB_STATE_EVENTS, TAB_STATE_OFFERS } from "../types";

const initial: PrivilegesState = {
  ctaDeeplinkLoading: 0,
  vimoHomeRevampAppeared: false,
  SubmittedForm: {},
  tabState: TAB_STATE_EVENTS,
};

function withReferral(state: PrivilegesState, featureId: string, entry: ReferralEnrollmentEntry): PrivilegesState {
  return { ...state, referralEnrollmentState: { ...state.referralEnrollmentState, [featureId]: entry } };
}

/** What was under way at the lock has ended, and nobody says so. */
function withoutLoading(state: PrivilegesState): PrivilegesState {
  const referrals = Object.entries(state.referralEnrollmentState ?? {});
  return {
    ...state,
    ctaDeeplinkLoading: 0,
    referralEnrollmentState: Object.fromEntries(referrals.map(([id, entry]) => [id, { ...entry, loading: false }])),
  };
}

export const myPrivilegesReducer = createReducer(initial, (builder) => {
  builder
    .addCase(SIGN_OUT, () => initial)
    .addCase(PASSCODE_NOT_PASS, (state) => withoutLoading(state))
    .addCase(PAGE_LOADING, (state) => {
      state.ctaDeeplinkLoading += 1;
    })
    .addCase(PAGE_PARTIAL_LOADED, (state) => {
      state.ctaDeeplinkLoading = Math.max(0, state.ctaDeeplinkLoading - 1);
    })
    .addCase(PAGE_LOADED, (state) => {
      state.ctaDeeplinkLoading = 0;
    })
    .addCase(VIMO_HOME_REVAMP_APPEARED, (state) => {
      state.vimoHomeRevampAppeared = true;
    })
    .addCase(VIMO_HOME_REVAMP_DISAPPEARED, (state) => {
      state.vimoHomeRevampAppeared = false;
    })
    .addCase(setTabState, (state, { payload }) => {
      state.tabState = payload?.tabState === TAB_STATE_EVENTS ? TAB_STATE_EVENTS : TAB_STATE_OFFERS;
    })
    .addCase(updateSubmittedForm, (state, { payload }) => ({ ...state, SubmittedForm: payload }))
    .addCase(fetchReferralStateRequest, (state, { payload: { featureId } }) =>
      withReferral(state, featureId, { ...state.referralEnrollmentState?.[featureId], loading: true }),
    )
    .addCase(fetchReferralStateSuccess, (state, { payload: { featureId, response } }) =>
      withReferral(state, featureId, { ...response, loading: false }),
    )
    .addCase(fetchReferralStateFailure, (state, { payload: { featureId } }) =>
      withReferral(state, featureId, { loading: false }),
    )
    .addCase(registrationFailed, (state, { payload }) => ({ ...state, modulesToRender: { err: payload } }))
    .addCase(updateDetailsPageInfo, (state, { payload: { moduleName, data } }) => ({
      ...state,
      detailsPageInfo: { ...state.detailsPageInfo, [moduleName]: data },
    }));
});
