// The two waiting rooms: one for the insurer's services, one for campaigns. If the customer doesn't get through, the
// flow ends.
import { call, delay, fork, put, race, select, take } from "typed-redux-saga";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { startWait } from "@/framework/navigation/waits";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { isLoadingQueueIt, setQueueItCampaignPass, setQueueItServicePass } from "@/framework/system/stateActions";
import { setIsQueueItSilent, setIsQueueItWebviewOpened } from "@/framework/system/systemActions";
import { getIsQueueItSilent } from "@/framework/system/systemSelectors";
import { getNewEnqueueToken, leaveQueue, startQueue } from "../services/waitingRoomQueue";
import { showUnavailable } from "./unavailable";

const MAX_SILENCE_MS = 10_000;

function* queueIt(queueId: string) {
  const enqueueToken = yield* call(getNewEnqueueToken, queueId);
  const language = yield* select(getLanguage);
  const { token, ...run } = yield* call(startQueue, queueId, enqueueToken, language);
  return { ...run, queueItToken: token };
}

/**
 * Returns true if the waiting room hasn't responded within `MAX_SILENCE_MS`. The time in which its page is open doesn't
 * count.
 */
function* untilSilent() {
  for (;;) {
    const { page, silence } = yield* race({
      page: take(setIsQueueItWebviewOpened),
      silence: delay(MAX_SILENCE_MS, true),
    });
    if (!page) return silence === true;
    if (page.payload) yield* take(setIsQueueItWebviewOpened);
  }
}

/**
 * If the waiting room doesn't respond, removes the loading overlay and shows an error. The request continues, because a
 * response may still come. It's cancelled when the customer opens something else.
 */
function* watchSilence() {
  if (!(yield* untilSilent())) return;
  yield* put(setIsQueueItSilent(true));
  yield* showUnavailable();
  const { left, end } = startWait();
  try {
    yield* call(() => left);
    yield* call(leaveQueue);
  } finally {
    end();
  }
}

function* pass(queueId: string, report: typeof setQueueItServicePass | typeof setQueueItCampaignPass) {
  const watch = yield* fork(watchSilence);
  yield* put(isLoadingQueueIt(true));
  try {
    const result = yield* queueIt(queueId);
    // If there is no token, this deletes the last one.
    yield* put(report({ token: result.queueItToken }));
    const hasSeenReason = result.isClosed || (yield* select(getIsQueueItSilent));
    if (!result.isSuccess && !hasSeenReason) yield* showUnavailable();
    return result;
  } finally {
    watch.cancel();
    for (const flag of [setIsQueueItSilent, isLoadingQueueIt]) store.dispatch(flag(false));
  }
}

export const queueItVimoService = () => pass(globalAppConfigs().queueItQueueId, setQueueItServicePass);
export const queueItCampaign = () => pass(globalAppConfigs().queueItCampaignQueueId, setQueueItCampaignPass);
