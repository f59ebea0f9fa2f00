// What has to be known of the customer at each visit to the home screen, before the tracker can be set up.
import { call, put, select, take, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { plainFailure } from "@/net/plainFailure";
import { setupAktivoRequest } from "@/src/modules/aktivo-onboarding/actions/aktivoActions";
import { FETCH_CUSTOMER_SUCCESS } from "@/src/modules/vimo-home-revamp/actions/customerActions";
import { getCustomerIsCache, getCustomerIsLoaded } from "@/src/modules/vimo-home-revamp/selectors";
import { FETCH_POST_LOGIN_CONFIG_ERROR } from "@/src/modules/vimo-login/actions/userActions";
import { whilePresent } from "@/src/utils/guarded";
import * as actions from "../actions/policyActions";
import { getDisableJovGoalFeature, getPostLoginError } from "../selectors";
import { fetchVhisDisclaimerState } from "./vhisDisclaimerSaga";

/** The record of the last visit may lack new policies. */
function* waitForCustomer() {
  if ((yield* select(getCustomerIsLoaded)) && !(yield* select(getCustomerIsCache))) return;
  const hasFailed = yield* select(getPostLoginError);
  const outcome = hasFailed ? undefined : yield* take([FETCH_CUSTOMER_SUCCESS, FETCH_POST_LOGIN_CONFIG_ERROR]);
  if (outcome?.type !== FETCH_CUSTOMER_SUCCESS) throw new Error("The customer's record couldn't be read");
}

export function* checkDisclaimer() {
  if (yield* select(getDisableJovGoalFeature)) return;
  yield* call(fetchVhisDisclaimerState);
  try {
    yield* call(waitForCustomer);
    yield* put(actions.fetchJovGoalPoliciesSuccess({}));
    yield* put(setupAktivoRequest());
  } catch (error) {
    yield* put(actions.fetchJovGoalPoliciesFailure(plainFailure(error)));
  }
}

function* homePageLoaded() {
  yield* put(actions.vhisDisclaimerFetchRequest());
}

export function* jovGoalSaga() {
  yield* takeLatest(actions.vhisDisclaimerFetchRequest, whilePresent(checkDisclaimer));
  yield* takeLatest(HOME_PAGE_LOADED, whilePresent(homePageLoaded));
}
