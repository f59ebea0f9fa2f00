// The two queues: one before the insurer's services, one before campaigns. A road ends when its queue isn't passed.
import { call, delay, fork, put, race, select, take } from "typed-redux-saga";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { startWait } from "@/framework/navigation/waits";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { isLoadingQueueIt, queueItCampaignPass, queueItServicePass } from "@/framework/system/stateActions";
import { setIsQueueItSilent, setIsQueueItWebviewOpened } from "@/framework/system/systemActions";
import { getIsQueueItSilent } from "@/framework/system/systemSelectors";
import { getNewEnqueueToken, leaveQueue, startQueue } from "../services/waitingRoomQueue";
import { showUnavailable } from "./unavailable";

/** In ms. */
const MAX_SILENCE = 10_000;

function* queueIt(queueId: string) {
  const enqueueToken = yield* call(getNewEnqueueToken, queueId);
  const language = yield* select(getLanguage);
  const { token, ...run } = yield* call(startQueue, queueId, enqueueToken, language);
  return { ...run, queueItToken: token };
}

/** In the queue's page the customer waits as long as he likes. False when the app starts anew meanwhile. */
function* untilSilent() {
  for (;;) {
    const { page, silence } = yield* race({
      page: take(setIsQueueItWebviewOpened),
      silence: delay(MAX_SILENCE, true),
    });
    if (!page) return silence === true;
    if (page.payload) yield* take(setIsQueueItWebviewOpened);
  }
}

/**
 * Uncovers the screen when the waiting room says nothing. The run goes on: its page, or its answer, may come yet. But
 * whoever turns to something else has been told that it leads nowhere.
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

function* pass(queueId: string, report: typeof queueItServicePass | typeof queueItCampaignPass) {
  const watch = yield* fork(watchSilence);
  yield* put(isLoadingQueueIt(true));
  try {
    const result = yield* queueIt(queueId);
    // Without a token it forgets the last one.
    yield* put(report({ token: result.queueItToken }));
    const knowsWhy = result.isClosed || (yield* select(getIsQueueItSilent));
    if (!result.isSuccess && !knowsWhy) yield* showUnavailable();
    return result;
  } finally {
    watch.cancel();
    for (const flag of [setIsQueueItSilent, isLoadingQueueIt]) store.dispatch(flag(false));
  }
}

export const queueItVimoService = () => pass(globalAppConfigs().queueItQueueId, queueItServicePass);
export const queueItCampaign = () => pass(globalAppConfigs().queueItCampaignQueueId, queueItCampaignPass);
