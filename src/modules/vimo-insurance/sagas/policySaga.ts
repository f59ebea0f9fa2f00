import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { serializeError } from "@/net/serializeError";
import * as actions from "@/src/shared/policies/actions/policyActions";
import { LOG_FILTERED_POLICY_LIST, logger } from "@/src/shared/policies/log";
import type { PolicyRecord } from "@/src/shared/policies/policyTypes";
import { whileUnlocked } from "@/src/utils/guarded";
import { fetchPolicies } from "../services/fetchPolicies";
import { findUnmatchedKinds } from "../unmatchedKinds";

/** The feature that lists all policies. The others only list the policies that they can use. */
const MY_POLICY = "mypolicy";

/**
 * Logs which kinds of policies belong to no line. Customers don't see these policies, so the developers who connect the
 * servers need to know.
 */
function* logUnmatchedKinds(list: readonly PolicyRecord[]) {
  const kinds = findUnmatchedKinds(list, yield* select());
  if (kinds.length === 0) return;
  logger.warn(
    `Some policies aren't shown: no line's pattern matches the entityCode ${kinds.join(", ")}`,
    LOG_FILTERED_POLICY_LIST,
  );
}

/** Clears the old list before the request starts, so that no screen takes it for the new one. */
function* fetchPolicy({ payload }: ReturnType<typeof actions.fetchPolicyRequest>) {
  const { featureId } = payload;
  yield* put(actions.clearPolicies({ featureId }));
  yield* put(actions.fetchPoliciesStarted(payload));
  try {
    const list = yield* call(fetchPolicies, featureId);
    yield* put(actions.storeFeaturePolicies({ featureId, list }));
    yield* put(actions.fetchPoliciesSuccess({ ...payload, list }));
    if (featureId === MY_POLICY) yield* logUnmatchedKinds(list);
  } catch (failure) {
    const error = serializeError(failure);
    logger.error(`Fetch policies - error, e: ${error.status ?? error.message}`, LOG_FILTERED_POLICY_LIST);
    yield* put(actions.fetchPoliciesFailure({ ...payload, error }));
    yield* put(actions.policyError({ featureId, error }));
  }
}

function* fetchMyPolicy() {
  yield* put(actions.fetchPolicyRequest(MY_POLICY));
}

export function* policySaga() {
  yield* takeLatest(HOME_PAGE_LOADED, fetchMyPolicy);
  yield* takeEvery(actions.fetchPolicyRequest, whileUnlocked(fetchPolicy));
}
