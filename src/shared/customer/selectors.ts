/*
 * Reads the home feature's slice of the store, `vimo-home-revamp`, for screens and services. The
 * slice or a part of it may be missing, so small private readers first narrow the state to the
 * settings, the features or the customer's record, and the exported selectors take single values
 * from those. Many put an empty value in place of a missing one, so a caller that must tell
 * "unknown" from "empty" needs the selectors that keep `undefined` or return a flag. The selectors
 * that build or search lists of policies are memoized on `getCustomerPolicies`.
 */
import { createSelector } from "@reduxjs/toolkit";
import { emptyList, emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { ConsumerLogin, CustomerPolicy, CustomerProfile } from "@/framework/system/types";
import type { SerializedError } from "@/net/serializeError";
import type * as types from "./types";

// ---- settings ----

const config = (state: RootState): types.HomeConfig => state["vimo-home-revamp"]?.config ?? emptyRecord;
/**
 * Falls back a second time, because the settings may have loaded without this group. The getters
 * below can then read a field without a check of their own.
 */
const muleCustState = (state: RootState): types.MuleCustStateConfig => config(state).muleCustState ?? emptyRecord;

export const getGetCustomerStateUrl = (state: RootState): string => config(state).getCustomerStateUrl ?? "";
export const getSetCustomerStateUrl = (state: RootState): string => config(state).setCustomerStateUrl ?? "";
export const getChannel = (state: RootState): string => config(state).channel ?? "";
export const getCustKey = (state: RootState): string => config(state).custKey ?? "";
export const getMuleCustStateChannel = (state: RootState): string => muleCustState(state).channel ?? "";
export const getMuleRedDotCustKey = (state: RootState): string => muleCustState(state).redDotCustKey ?? "";
export const getMuleCustStateGetUrl = (state: RootState): string => muleCustState(state).getApi ?? "";
export const getMuleCustStateSetUrl = (state: RootState): string => muleCustState(state).setApi ?? "";
/**
 * Unlike the addresses above, a missing one stays undefined instead of becoming "".
 */
export const getCustomerApiUrl = (state: RootState): string | undefined => config(state).customerApiUrl;
/** True if the settings page shows the tools for testers. */
export const getDebugInSetting = (state: RootState): boolean => config(state).debugInSetting ?? false;
/**
 * Every level is optional. If one is missing, the result is 1, but a configured 0 stays 0, because
 * `??` replaces only null and undefined.
 */
export const getDefaultRedDotMaxCount = (state: RootState): number =>
  config(state).customApi?.haveReadNewFeature?.redDotMaxCount ?? 1;

// ---- seen and accepted ----

const features = (state: RootState) => state["vimo-home-revamp"]?.features;

/**
 * An empty result can mean that nothing was seen or that the list isn't known. Check
 * `getIsReadStateKnown` before you build a new list from this one.
 */
export const getReadState = (state: RootState): readonly types.ReadStateEntry[] =>
  features(state)?.readState.features ?? emptyList;
export const getReadStateIsLoaded = (state: RootState): boolean => features(state)?.readStateIsLoaded ?? false;
/**
 * True if the app knows the server's read state. If it's false, don't write the read state: you would overwrite the
 * server's list.
 */
export const getIsReadStateKnown = (state: RootState): boolean => features(state)?.readState.features !== undefined;

/** Returns undefined during a read and after a failed one. */
export const getKnownTncDisclaimerIds = (state: RootState): readonly string[] | undefined =>
  state["vimo-home-revamp"]?.tncDisclaimerState?.tncDisclaimerState.disclaimerIds;
/**
 * Hides whether the ids are known: an unfinished read looks like a customer who has accepted
 * nothing. Use `getKnownTncDisclaimerIds` where that matters.
 */
export const getReadTncDisclaimerIds = (state: RootState): readonly string[] =>
  getKnownTncDisclaimerIds(state) ?? emptyList;

export const getMuleRedDotState = (state: RootState): types.WebinarRedDots | undefined =>
  state["vimo-home-revamp"]?.muleCustState?.redDot;
export const getMuleRedDotError = (state: RootState): SerializedError | "" | undefined =>
  state["vimo-home-revamp"]?.muleCustState?.error;

// ---- the customer's record ----

export const UNKNOWN_GENDER = "UNKNOWN";
/** Marks customers without a policy of their own. */
const CWP = "CWP";
/**
 * Compared with a policy's `entityCode`, whereas `CWP` is looked up in the customer's `lobs`.
 */
const EMPLOYEE_BENEFIT = "DOD";

const customer = (state: RootState): ConsumerLogin => state["vimo-home-revamp"]?.customer?.customer ?? emptyRecord;

/**
 * Uses only the first profile. A missing or empty list gives the empty record, so fields can be
 * read without a check.
 */
export const getCustomerProfile = (state: RootState): CustomerProfile => customer(state).profile?.[0] ?? emptyRecord;
export const getCustomerInfo = getCustomerProfile;
export const getCustomerName = (state: RootState): string => getCustomerProfile(state).englishName ?? "";
export const getCustomerLobs = (state: RootState): readonly string[] => customer(state).lobs ?? emptyList;
/**
 * `CWP` wins over the profile: with lobs ["CWP"] and gender "F" the result is "UNKNOWN". Without
 * it, a missing gender stays undefined.
 */
export const getCustomerIconGender = (state: RootState): string | undefined =>
  getCustomerLobs(state).includes(CWP) ? UNKNOWN_GENDER : getCustomerProfile(state).gender;
export const getCustomerFeatures = (state: RootState): readonly string[] => customer(state).features ?? emptyList;
export const getCustomerPolicies = (state: RootState): readonly CustomerPolicy[] =>
  customer(state).policies ?? emptyList;
export const getCustomerZestraFlag = (state: RootState): string => customer(state).zestraFlag ?? "";
export const getCustomerInsuredPopUpFlag = (state: RootState): "Y" | "N" => customer(state).insuredPopUpFlag ?? "N";
export const getCustomerECommEligibleFlag = (state: RootState): "Y" | "N" => customer(state).ecommEligibleFlag ?? "N";
export const getCustomerIsCache = (state: RootState): boolean => customer(state).isCache ?? false;
/** True once the home feature has loaded, even if the customer's record is still empty. */
export const getCustomerIsLoaded = (state: RootState): boolean =>
  state["vimo-home-revamp"]?.customer?.customer !== undefined;
/**
 * Stricter than `getCustomerIsLoaded`: a record of `{}` counts as loaded but not as ready. A saved
 * copy with a single field is already ready.
 */
export const getIsCustomerStateReady = (state: RootState): boolean => Object.keys(customer(state)).length > 0;
export const getConsumerLoginApiError = (state: RootState): types.CustomerState["error"] =>
  state["vimo-home-revamp"]?.customer?.error ?? emptyRecord;

/**
 * `map` builds a new array, so without memoization `useSelector` would see a change after every
 * action. Duplicates and undefined codes stay, in the order of the policies.
 */
export const getCustomerEntityCodes = createSelector([getCustomerPolicies], (policies) =>
  policies.map(({ entityCode }) => entityCode),
);
/**
 * Returns the first match in the list's order, or undefined if there is none.
 */
export const getCustomerFirstEB = createSelector([getCustomerPolicies], (policies) =>
  policies.find(({ entityCode }) => entityCode === EMPLOYEE_BENEFIT),
);
/** The policies in force with which the customer can join the step bonus. */
export const getCustomerInsuredJovGoalPolicies = createSelector([getCustomerPolicies], (policies) =>
  policies.filter(
    ({ jovGoalPolicy, isLapsedPolicy, isOwnIsuredFlag, isInsuredFlag }) =>
      jovGoalPolicy === "Y" && isLapsedPolicy === "N" && (isOwnIsuredFlag === "Y" || isInsuredFlag === "Y"),
  ),
);
