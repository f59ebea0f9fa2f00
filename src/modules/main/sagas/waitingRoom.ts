// The two queues: one before the insurer's services, one before campaigns. A road ends when its queue isn't passed.
import { call, put, select } from "typed-redux-saga";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { getLanguage } from "@/framework/system/getLanguage";
import { isLoadingQueueIt, queueItCampaignPass, queueItServicePass } from "@/framework/system/stateActions";
import { getNewEnqueueToken, startQueue } from "../services/waitingRoomQueue";
import { showUnavailable } from "./unavailable";

export function* queueIt(queueId: string) {
  const enqueueToken = yield* call(getNewEnqueueToken, queueId);
  const language = yield* select(getLanguage);
  const { token, ...run } = yield* call(startQueue, queueId, enqueueToken, language);
  return { ...run, queueItToken: token };
}

function* pass(queueId: string, report: typeof queueItServicePass | typeof queueItCampaignPass) {
  yield* put(isLoadingQueueIt(true));
  try {
    const result = yield* queueIt(queueId);
    // Without a token it forgets the last one.
    yield* put(report({ token: result.queueItToken }));
    if (!result.isSuccess && !result.isClosed) yield* showUnavailable();
    return result;
  } finally {
    yield* put(isLoadingQueueIt(false));
  }
}

export const queueItVimoService = () => pass(globalAppConfigs().queueItQueueId, queueItServicePass);
export const queueItCampaign = () => pass(globalAppConfigs().queueItCampaignQueueId, queueItCampaignPass);
