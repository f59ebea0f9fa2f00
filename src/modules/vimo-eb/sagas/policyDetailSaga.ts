import { call, put } from "typed-redux-saga";
import { serializeError } from "@/net/serializeError";
import { latest } from "@/src/utils/guarded";
import * as actions from "../actions/policyDetailActions";
import { fetchPolicyDetail } from "../services/fetchPolicyDetail";

function* fetchDetail({ payload }: ReturnType<typeof actions.fetchPolicyDetailRequest>) {
  yield* put(actions.fetchPolicyDetailStarted(payload));
  try {
    yield* put(actions.fetchPolicyDetailSuccess(yield* call(fetchPolicyDetail, payload)));
  } catch (error) {
    yield* put(actions.fetchPolicyDetailFailure({ error: serializeError(error) }));
  }
}

export function* policyDetailSaga() {
  yield* latest(actions.fetchPolicyDetailRequest, fetchDetail);
}
