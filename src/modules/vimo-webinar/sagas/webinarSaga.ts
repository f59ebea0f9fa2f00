// Loads the list of webinars, and shows a red dot if the customer can join one that they haven't seen.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { call, put, select } from "typed-redux-saga";
import type { RootState } from "@/framework/state";
import { duVirFetchWithToken } from "@/net/duVirFetchWithToken";
import { replyPart } from "@/net/readFields";
import { serializeError } from "@/net/serializeError";
import { uuid } from "@/platform/crypto/uuid";
import { FETCH_CUSTOMER_SUCCESS } from "@/src/shared/customer/actions/customerActions";
import {
  FETCH_MULE_RED_DOT_STATE_SUCCESS,
  updateMuleRedDotState,
} from "@/src/shared/customer/actions/muleCustStateActions";
import { getCustomerPolicies, getMuleRedDotState } from "@/src/shared/customer/selectors";
import * as actions from "@/src/shared/services/actions/webinarActions";
import {
  getWebinarFeatureId,
  getWebinarList,
  getWebinarListApi,
  getWebinarListCacheTime,
} from "@/src/shared/services/webinarSelectors";
import type { WebinarEvent, WebinarList } from "@/src/shared/services/webinarTypes";
import { latest } from "@/src/utils/guarded";
import { checkDisplayWebinarRedDot, getDisplayRedDotWebinarEvent, seenId } from "../redDotRules";
import { readStoredList, storeList } from "../storedList";

/** Returns the events of a response, without invalid ones. */
function readList(reply: unknown): WebinarList {
  const events = replyPart(reply, "retrieveWebinarResponse");
  return {
    retrieveWebinarResponse: Array.isArray(events)
      ? events.filter((event): event is WebinarEvent => isPlainObject(event))
      : [],
  };
}

/** Doesn't retry, since the customer isn't waiting for a red dot. */
async function fetchList(url: string): Promise<WebinarList> {
  const headers = { "x-jovhk-msgid": uuid() };
  const reply = await duVirFetchWithToken(url, { method: "GET", headers }, undefined, undefined, 0);
  if (reply.status !== 200) throw reply;
  return readList(await reply.json());
}

/**
 * Returns the stored list, or fetches and stores a new one. Keep both steps in this saga, which the sign-out ends: the
 * next customer mustn't find the list.
 */
function* getList(url: string) {
  const stored = yield* call(readStoredList, yield* select(getWebinarListCacheTime));
  if (stored) return stored;
  const list = yield* call(fetchList, url);
  yield* call(storeList, list);
  return list;
}

function* requestWebinarList() {
  yield* put(actions.fetchWebinarListRequest());
}

/** Customers without a policy can't take part, so there is no request for them. */
function* fetchWebinarList({ successAction, failureAction }: ReturnType<typeof actions.fetchWebinarListRequest>) {
  const url = yield* select(getWebinarListApi);
  if (!url || (yield* select(getCustomerPolicies)).length === 0) return;
  try {
    yield* put({ type: successAction, payload: yield* getList(url) });
  } catch (error) {
    yield* put({ type: failureAction, payload: serializeError(error) });
  }
}

const getHasUnseenWebinar = (state: RootState): boolean =>
  checkDisplayWebinarRedDot(getWebinarFeatureId(state), getMuleRedDotState(state), getWebinarList(state));

function* proceedWebinarRedDot() {
  yield* put((yield* select(getHasUnseenWebinar)) ? actions.enableWebinarRedDot() : actions.disableWebinarRedDot());
}

function* onWebinarOpen({ payload }: ReturnType<typeof actions.updateMuleWebinarRedDot>) {
  const featureId = yield* select(getWebinarFeatureId);
  if (payload.featureId !== featureId) return;
  const seen = yield* select(getMuleRedDotState);
  const unseen = getDisplayRedDotWebinarEvent(featureId, seen, yield* select(getWebinarList));
  if (unseen.length > 0) yield* put(updateMuleRedDotState(unseen.map((event) => seenId(featureId, event))));
}

export function* webinarSaga() {
  yield* latest(FETCH_CUSTOMER_SUCCESS, requestWebinarList);
  yield* latest(actions.FETCH_WEBINAR_LIST_REQUEST, fetchWebinarList);
  yield* latest(actions.FETCH_WEBINAR_LIST_SUCCESS, proceedWebinarRedDot);
  yield* latest(FETCH_MULE_RED_DOT_STATE_SUCCESS, proceedWebinarRedDot);
  yield* latest(actions.PUT_WEBINAR_RED_DOT, onWebinarOpen);
}
