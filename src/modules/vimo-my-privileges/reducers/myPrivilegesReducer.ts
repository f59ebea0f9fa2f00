/*
 * Keeps the state of the privileges tab: the selected list, the submitted form, the referral
 * status of each feature and the replies for the details pages. A request marks its feature or
 * module as loading, and a later action stores the result or ends the loading. For details pages
 * these are two separate actions, so storing a reply doesn't remove the module from
 * `awaitedPageInfo`.
 */
import { createReducer } from "@reduxjs/toolkit";
import { PASSCODE_NOT_PASS, VIMO_HOME_REVAMP_APPEARED, VIMO_HOME_REVAMP_DISAPPEARED } from "@/framework/actionTypes";
import {
  fetchDetailsPageInfo,
  fetchDetailsPageInfoEnded,
  fetchReferralStateFailure,
  fetchReferralStateRequest,
  fetchReferralStateSuccess,
  registrationFailed,
  setTabState,
  updateDetailsPageInfo,
  updateSubmittedForm,
} from "@/src/shared/offers/actions/myPrivilegesActions";
import {
  type PrivilegesState,
  type ReferralEnrollmentEntry,
  TAB_STATE_EVENTS,
  TAB_STATE_OFFERS,
} from "@/src/shared/offers/types";

const initial: PrivilegesState = {
  awaitedPageInfo: [],
  vimoHomeRevampAppeared: false,
  SubmittedForm: {},
  tabState: TAB_STATE_EVENTS,
};

/**
 * Replaces the entry of one feature and keeps the others. Nothing from the old entry survives
 * unless the caller includes it, so a successful reply discards earlier fields, while a request
 * spreads them in to keep them during loading.
 */
function withReferral(state: PrivilegesState, featureId: string, entry: ReferralEnrollmentEntry): PrivilegesState {
  return { ...state, referralEnrollmentState: { ...state.referralEnrollmentState, [featureId]: entry } };
}

/**
 * Returns what the app still knows after a failed request. Customers who have a referral code keep it. The others may
 * have received one since, so their status is unknown.
 */
function keptReferral({ referralEnrollmentState }: PrivilegesState, featureId: string): ReferralEnrollmentEntry {
  // The entry still has `loading: true` from the request, so the caller must set the flag after
  // spreading it. An enrolled customer ends with the old entry and `loading: false`, and another
  // with `loading: false` alone.
  const known = referralEnrollmentState?.[featureId];
  return known?.campaignStatus === "Enrolled" ? known : {};
}

/**
 * Also used before a name is added, which keeps names unique: fetching "a" again turns ["a", "b"]
 * into ["b", "a"]. One removal is then enough.
 */
const withoutModule = ({ awaitedPageInfo }: PrivilegesState, moduleName: string): readonly string[] =>
  awaitedPageInfo.filter((name) => name !== moduleName);

/** Ends all loading states. The lock has cancelled the requests, and no action will report their end. */
function withoutLoading(state: PrivilegesState): PrivilegesState {
  const referrals = Object.entries(state.referralEnrollmentState ?? {});
  return {
    ...state,
    awaitedPageInfo: [],
    referralEnrollmentState: Object.fromEntries(referrals.map(([id, entry]) => [id, { ...entry, loading: false }])),
  };
}

/**
 * Immer lets a case either change the draft or return a new state, but not both. The cases below
 * use one way each.
 */
export const myPrivilegesReducer = createReducer(initial, (builder) => {
  builder
    .addCase(PASSCODE_NOT_PASS, (state) => withoutLoading(state))
    .addCase(VIMO_HOME_REVAMP_APPEARED, (state) => {
      state.vimoHomeRevampAppeared = true;
    })
    .addCase(VIMO_HOME_REVAMP_DISAPPEARED, (state) => {
      state.vimoHomeRevampAppeared = false;
    })
    .addCase(setTabState, (state, { payload }) => {
      // A missing payload also selects the offers.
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
      withReferral(state, featureId, { ...keptReferral(state, featureId), loading: false }),
    )
    .addCase(registrationFailed, (state, { payload }) => ({ ...state, modulesToRender: { err: payload } }))
    .addCase(fetchDetailsPageInfo, (state, { payload: { moduleName } }) => ({
      ...state,
      awaitedPageInfo: [...withoutModule(state, moduleName), moduleName],
    }))
    .addCase(fetchDetailsPageInfoEnded, (state, { payload: { moduleName } }) => ({
      ...state,
      awaitedPageInfo: withoutModule(state, moduleName),
    }))
    .addCase(updateDetailsPageInfo, (state, { payload: { moduleName, data } }) => ({
      ...state,
      detailsPageInfo: { ...state.detailsPageInfo, [moduleName]: data },
    }));
});
