// Handles the requests to the customer-state store, and counts opened webinars there.
import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import { parseCustValue } from "@/net/parseCustValue";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import * as actions from "@/src/shared/customer/actions/muleCustStateActions";
import { getMuleRedDotCustKey, getMuleRedDotError, getMuleRedDotState } from "@/src/shared/customer/selectors";
import { readEntry, writeEntry } from "@/src/shared/customer/services/muleCustStateService";
import type { WebinarRedDot } from "@/src/shared/customer/types";
import { guarded, latest, whileUnlocked } from "@/src/utils/guarded";

function* fetchMuleCustState(request: ReturnType<typeof actions.fetchMuleCustStateRequest>) {
  const { custKey, successAction, failureAction, withoutDecodeResponse } = request;
  try {
    // All attempts of a request have the same id.
    const entry = yield* call(readEntry, custKey, { "x-jovhk-msgid": uuid() });
    const value = entry?.custValue;
    const parse = withoutDecodeResponse ? JSON.parse : parseCustValue;
    yield* put({ type: successAction, payload: value ? parse(value) : {} });
  } catch (error) {
    yield* put({ type: failureAction, payload: serializeError(error) });
  }
}

function* updateMuleCustStateSaga({ payload, refreshAction }: ReturnType<typeof actions.updateMuleCustState>) {
  const { newValue, custKey, originalValue, withoutEncodeURI } = payload;
  if (!newValue || originalValue === undefined || originalValue === newValue) return;
  yield* call(writeEntry, custKey, withoutEncodeURI ? newValue : encodeURI(newValue));
  yield* put({ type: refreshAction });
}

function* resetMuleCustStateSaga({ custKey, refreshAction }: ReturnType<typeof actions.resetMuleCustState>) {
  yield* call(writeEntry, custKey, "");
  yield* put({ type: refreshAction });
}

function* fetchRedDot() {
  const { successAction, failureAction } = actions.fetchMuleRedDotStateRequest();
  const custKey = yield* select(getMuleRedDotCustKey);
  yield* put(actions.fetchMuleCustStateRequest(custKey, successAction, failureAction));
}

function countOpened(entries: readonly WebinarRedDot[], ids: readonly string[]): WebinarRedDot[] {
  const counted = entries.map((entry) => ({ ...entry }));
  for (const id of ids) {
    const entry = counted.slice(0, entries.length).find(({ featureId }) => featureId === id);
    if (entry) entry.clickCount += 1;
    else counted.push({ featureId: id, clickCount: 1 });
  }
  return counted;
}

function* updateRedDot({ payload }: ReturnType<typeof actions.updateMuleRedDotState>) {
  const held = yield* select(getMuleRedDotState);
  const ids = payload.clickedWebinarEventIds;
  // Never replace a list that couldn't be read.
  if (!held || (yield* select(getMuleRedDotError)) || !ids?.length) return;
  const custKey = yield* select(getMuleRedDotCustKey);
  const newValue = JSON.stringify({ ...held, features: countOpened(held.features ?? [], ids) });
  const refresh = actions.REFRESH_MULE_RED_DOT_STATE_REQUEST;
  yield* put(actions.updateMuleCustState(custKey, JSON.stringify(held), newValue, refresh));
}

export function* muleCustStateSaga() {
  yield* takeLatest(actions.FETCH_MULE_RED_DOT_STATE_REQUEST, guarded(fetchRedDot));
  yield* takeLatest(actions.REFRESH_MULE_RED_DOT_STATE_REQUEST, guarded(fetchRedDot));
  yield* takeLatest(actions.UPDATE_MULE_RED_DOT_REQUEST, guarded(updateRedDot));
  yield* takeEvery(actions.FETCH_MULE_CUST_STATE_REQUEST, whileUnlocked(fetchMuleCustState));
  yield* latest(actions.UPDATE_MULE_CUST_STATE_REQUEST, updateMuleCustStateSaga);
  yield* latest(actions.RESET_MULE_CUST_STATE_REQUEST, resetMuleCustStateSaga);
}
