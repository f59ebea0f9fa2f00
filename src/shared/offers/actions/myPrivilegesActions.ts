import { createAction } from "@reduxjs/toolkit";
import type { ReferralEnrollmentEntry, VendorPurchaseStatusReply } from "../types";

const PATH = "app/vimo-my-privileges/actions/myPrivilegesActions";

interface ScreenIds {
  homeScreenId: string;
  detailScreenId: string;
}

/** The customer's features are there, so their offers can be laid out on these screens. */
export const REGISTER_PRIVILEGES_VIEWS = `${PATH}/REGISTER_PRIVILEGES_VIEWS`;
export const registerPrivilegeViews = (screenIds: ScreenIds) => ({ type: REGISTER_PRIVILEGES_VIEWS, screenIds });
const FETCH_MY_PRIVILEGES_MODULES_TO_RENDER_FAILED = `${PATH}/FETCH_MY_PRIVILEGES_MODULES_TO_RENDER_FAILED`;
export const registrationFailed = createAction<object>(FETCH_MY_PRIVILEGES_MODULES_TO_RENDER_FAILED);

/** Anything but "events" means the offers: links bring texts of all kinds. */
const SET_TAB_STATE = `${PATH}/SET_TAB_STATE`;
export const setTabState = createAction<{ tabState: string } | undefined>(SET_TAB_STATE);

/** Asks which campaigns' forms the customer has sent. */
const MY_PRIVILEGES_GET_CUSTOMER_STATE = `${PATH}/MY_PRIVILEGES_GET_CUSTOMER_STATE`;
export const myPrivilegesGetCustomerState = createAction(MY_PRIVILEGES_GET_CUSTOMER_STATE);
const UPDATE_SUBMITTED_FORM = `${PATH}/UPDATE_SUBMITTED_FORM`;
export const updateSubmittedForm = createAction<Readonly<Record<string, unknown>>>(UPDATE_SUBMITTED_FORM);

/** Asks whether the customer can invite friends to this offer. */
const FETCH_REFERRAL_ENROLLMENT_REQUEST = `${PATH}/FETCH_REFERRAL_ENROLLMENT_REQUEST`;
export const fetchReferralStateRequest = createAction(FETCH_REFERRAL_ENROLLMENT_REQUEST, (featureId: string) => ({
  payload: { featureId },
}));
const FETCH_REFERRAL_ENROLLMENT_SUCCESS = `${PATH}/FETCH_REFERRAL_ENROLLMENT_SUCCESS`;
export const fetchReferralStateSuccess = createAction<{ response: ReferralEnrollmentEntry; featureId: string }>(
  FETCH_REFERRAL_ENROLLMENT_SUCCESS,
);
const FETCH_REFERRAL_ENROLLMENT_FAILURE = `${PATH}/FETCH_REFERRAL_ENROLLMENT_FAILURE`;
export const fetchReferralStateFailure = createAction<{ featureId: string }>(FETCH_REFERRAL_ENROLLMENT_FAILURE);

/** Asks at which stage the customer is with this partner. */
const FETCH_DETAILS_PAGE_INFO = `${PATH}/FETCH_DETAILS_PAGE_INFO`;
export const fetchDetailsPageInfo = createAction(FETCH_DETAILS_PAGE_INFO, (moduleName: string) => ({
  payload: { moduleName },
}));
const FETCH_DETAILS_PAGE_INFO_ENDED = `${PATH}/FETCH_DETAILS_PAGE_INFO_ENDED`;
export const fetchDetailsPageInfoEnded = createAction(FETCH_DETAILS_PAGE_INFO_ENDED, (moduleName: string) => ({
  payload: { moduleName },
}));
const UPDATE_DETAILS_PAGE_INFO = `${PATH}/UPDATE_DETAILS_PAGE_INFO`;
export const updateDetailsPageInfo = createAction(
  UPDATE_DETAILS_PAGE_INFO,
  (moduleName: string, data: VendorPurchaseStatusReply) => ({ payload: { moduleName, data } }),
);
