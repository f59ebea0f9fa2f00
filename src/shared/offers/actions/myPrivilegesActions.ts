import { createAction } from "@reduxjs/toolkit";
import type { ReferralEnrollmentEntry, VendorPurchaseStatusReply } from "../types";

const PATH = "app/vimo-my-privileges/actions/myPrivilegesActions";

interface ScreenIds {
  homeScreenId: string;
  detailScreenId: string;
}

/** Dispatched when the customer's features are loaded. Registers the partners' cards and pages for these screens. */
export const REGISTER_PRIVILEGES_VIEWS = `${PATH}/REGISTER_PRIVILEGES_VIEWS`;
export const registerPrivilegeViews = (screenIds: ScreenIds) => ({ type: REGISTER_PRIVILEGES_VIEWS, screenIds });
export const registrationFailed = createAction<object>(`${PATH}/FETCH_MY_PRIVILEGES_MODULES_TO_RENDER_FAILED`);

/** All values other than "events" select the offers, since links may contain any text. */
export const setTabState = createAction<{ tabState: string } | undefined>(`${PATH}/SET_TAB_STATE`);

/** Loads which campaign forms the customer has sent. */
export const myPrivilegesGetCustomerState = createAction(`${PATH}/MY_PRIVILEGES_GET_CUSTOMER_STATE`);
export const updateSubmittedForm = createAction<Readonly<Record<string, unknown>>>(`${PATH}/UPDATE_SUBMITTED_FORM`);

/** Loads whether the customer can invite friends to this offer. */
export const fetchReferralStateRequest = createAction(
  `${PATH}/FETCH_REFERRAL_ENROLLMENT_REQUEST`,
  (featureId: string) => ({
    payload: { featureId },
  }),
);
const FETCH_REFERRAL_ENROLLMENT_SUCCESS = `${PATH}/FETCH_REFERRAL_ENROLLMENT_SUCCESS`;
export const fetchReferralStateSuccess = createAction<{ response: ReferralEnrollmentEntry; featureId: string }>(
  FETCH_REFERRAL_ENROLLMENT_SUCCESS,
);
export const fetchReferralStateFailure = createAction<{ featureId: string }>(
  `${PATH}/FETCH_REFERRAL_ENROLLMENT_FAILURE`,
);

/** Loads the customer's stage with this partner, such as whether they have bought its plan. */
export const fetchDetailsPageInfo = createAction(`${PATH}/FETCH_DETAILS_PAGE_INFO`, (moduleName: string) => ({
  payload: { moduleName },
}));
export const fetchDetailsPageInfoEnded = createAction(
  `${PATH}/FETCH_DETAILS_PAGE_INFO_ENDED`,
  (moduleName: string) => ({
    payload: { moduleName },
  }),
);
export const updateDetailsPageInfo = createAction(
  `${PATH}/UPDATE_DETAILS_PAGE_INFO`,
  (moduleName: string, data: VendorPurchaseStatusReply) => ({ payload: { moduleName, data } }),
);
