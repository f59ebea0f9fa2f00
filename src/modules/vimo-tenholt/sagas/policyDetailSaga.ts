import { call, put } from "typed-redux-saga";
import { serializeError } from "@/net/serializeError";
import { latest } from "@/src/utils/guarded";
import * as actions from "../actions/policyDetailActions";
import { fetchTenholtPolicyDetails } from "../services/fetchTenholtPolicyDetails";

/** Requested if the policy has no member or dependent number, which can happen if it has a single member. */
const FIRST_MEMBER = "00001";
const FIRST_DEPENDENT = "01";

function* fetchPolicyDetail({ payload }: ReturnType<typeof actions.fetchPolicyDetailRequest>) {
  const { policyNumber = "", memberNumber, dependentNumber } = payload;
  yield* put(actions.fetchPolicyDetailStarted(payload));
  try {
    const numbers = [policyNumber, memberNumber || FIRST_MEMBER, dependentNumber || FIRST_DEPENDENT] as const;
    yield* put(actions.fetchPolicyDetailSuccess(yield* call(fetchTenholtPolicyDetails, ...numbers)));
  } catch (error) {
    yield* put(actions.fetchPolicyDetailFailure(serializeError(error)));
  }
}

export function* policyDetailSaga() {
  yield* latest(actions.fetchPolicyDetailRequest, fetchPolicyDetail);
}
