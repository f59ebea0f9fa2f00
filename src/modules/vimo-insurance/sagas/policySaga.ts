import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { warnDevelopers } from "@/framework/warnDevelopers";
import { plainFailure } from "@/net/plainFailure";
import * as actions from "@/src/shared/policies/actions/policyActions";
import { LOG_FILTERED_POLICY_LIST, logger } from "@/src/shared/policies/log";
import { whilePresent } from "@/src/utils/guarded";
import { getOtherPolicies, MY_POLICY } from "../otherPolicies";
import { fetchPolicies } from "../services/fetchPolicies";

/** The old list is gone before the request leaves: who asks must not take it for the answer. */
function* fetchPolicy({ payload }: ReturnType<typeof actions.fetchPolicyRequest>) {
  const { featureId } = payload;
  yield* put(actions.clearPolicies({ featureId }));
  yield* put(actions.fetchPoliciesStarted(payload));
  try {
    const list = yield* call(fetchPolicies, featureId);
    yield* put(actions.storeFeaturePolicies({ featureId, list }));
    yield* put(actions.fetchPoliciesSuccess({ ...payload, list }));
  } catch (failure) {
    const error = plainFailure(failure);
    logger.error(`Fetch policies - error, e: ${error.status ?? error.message}`, LOG_FILTERED_POLICY_LIST);
    yield* put(actions.fetchPoliciesFailure({ ...payload, error }));
    yield* put(actions.policyError({ featureId, error }));
  }
}

function* fetchMyPolicy() {
  yield* put(actions.fetchPolicyRequest(MY_POLICY));
}

/** The lines have taken theirs by now. */
function* tellOthers({ payload }: ReturnType<typeof actions.fetchPoliciesSuccess>) {
  if (payload.featureId !== MY_POLICY) return;
  const others = yield* select(getOtherPolicies);
  if (others.length === 0) return;
  const kinds = [...new Set(others.map(({ entityCode }) => entityCode ?? "none"))].join(", ");
  const message = `No line takes ${others.length} policies, whose entityCode is ${kinds}`;
  logger.warn(message, LOG_FILTERED_POLICY_LIST);
  warnDevelopers(message);
}

export function* policySaga() {
  yield* takeLatest(HOME_PAGE_LOADED, fetchMyPolicy);
  yield* takeEvery(actions.fetchPolicyRequest, whilePresent(fetchPolicy));
  yield* takeEvery(actions.fetchPoliciesSuccess, tellOthers);
}
