// Each time the home screen loads, fetches the speech bubbles and the list of those that the customer has closed.
// That list lives in the customer-state store, so a closed bubble stays closed on other devices, too.
import { all, call, put, select, take, takeLatest } from "typed-redux-saga";
import { HOME_PAGE_LOADED } from "@/framework/actionTypes";
import { getLanguage } from "@/framework/system/getLanguage";
import * as bubble from "@/framework/system/speechBubbleActions";
import {
  getClosedSpeechBubbleCustState,
  getFetchedClosedSpeechBubbleCustState,
  getIsNewLoginSession,
  getPostLoginConfig,
} from "@/framework/system/systemSelectors";
import type { ClosedSpeechBubbleState } from "@/framework/system/types";
import { fetchMuleCustStateRequest, updateMuleCustState } from "@/src/shared/customer/actions/muleCustStateActions";
import { isRemembered, withoutExpired } from "@/src/shared/speechBubble/closedBubbles";
import { parseSpeechBubbleApiResponse } from "@/src/shared/speechBubble/content";
import { fetchSpeechBubbleFromPagora } from "../services/systemFetchService";

const CUST_KEY = "closedSpeechBubbleV2";

async function fetchBubbles(address: string | undefined, language: string) {
  if (!address) throw new Error("No address for speech bubbles is configured");
  const reply = await fetchSpeechBubbleFromPagora(`${address}&language=${language.toUpperCase()}`);
  if (reply?.status !== 200) throw new Error("The speech bubbles couldn't be fetched");
  return parseSpeechBubbleApiResponse(await reply.json());
}

function* fetchContent() {
  try {
    const language = yield* select(getLanguage);
    const { avators } = yield* select(getPostLoginConfig);
    yield* put(bubble.fetchSpeechBubbleSuccess(yield* call(fetchBubbles, avators?.speechBubbleUrl, language)));
  } catch {
    // No bubbles are shown until the home screen loads again.
    yield* put(bubble.fetchSpeechBubbleFailure());
  }
}

/** Stores the new list of closed bubbles. Sends nothing if it equals the old one. */
const save = (before: ClosedSpeechBubbleState, after: ClosedSpeechBubbleState) =>
  updateMuleCustState(CUST_KEY, JSON.stringify(before), JSON.stringify(after), "", true);

function* fetchClosed() {
  const success = bubble.FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_SUCCESS;
  const failure = bubble.FETCH_CLOSED_SPEECH_BUBBLE_CUST_STATE_FAILURE;
  yield* put(fetchMuleCustStateRequest(CUST_KEY, success, failure, true));
  const { type } = yield* take([success, failure]);
  if (type === failure || !(yield* select(getFetchedClosedSpeechBubbleCustState))) return;
  const before = { closedSpeechBubble: [], ...(yield* select(getClosedSpeechBubbleCustState)) };
  const isNewLoginSession = yield* select(getIsNewLoginSession);
  const after = { closedSpeechBubble: withoutExpired(before.closedSpeechBubble, isNewLoginSession) };
  yield* put(bubble.setClosedSpeechBubbleCustState(after));
  yield* put(save(before, after));
}

function* loadBubbles() {
  yield* all([call(fetchContent), call(fetchClosed)]);
}

function* recordClosed({ payload }: ReturnType<typeof bubble.recordCloseSpeechBubble>) {
  if (!isRemembered(payload.closeMode)) return;
  const before = yield* select(getClosedSpeechBubbleCustState);
  yield* put(bubble.updateClosedSpeechBubble({ sbObj: { ...payload, closeTime: Date.now(), platform: "APP" } }));
  yield* put(save(before, yield* select(getClosedSpeechBubbleCustState)));
}

export function* speechBubbleSaga() {
  yield* takeLatest(HOME_PAGE_LOADED, loadBubbles);
  yield* takeLatest(bubble.recordCloseSpeechBubble, recordClosed);
}
