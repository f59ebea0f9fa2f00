// The two queues: one before the insurer's services, one before campaigns. A road ends when its queue isn't passed.
import { call, put, select } from "typed-redux-saga";
import { globalAppConfigs } from "@/framework/globalAppConfigs";
import { getLanguage } from "@/framework/system/getLanguage";
import { isLoadingQueueIt, queueItCampaignPass, queueItServicePass } from "@/framework/system/stateActions";
import { getNewEnqueueToken, startQueue } from "../services/waitingRoomQueue";

export function* queueIt(queueId: string) {
  const enqueueToken = yield* call(getNewEnqueueToken, queueId);
  const language = yield* select(getLanguage);
  const { isSuccess, token } = yield* call(startQueue, queueId, enqueueToken, language);
  return { isSuccess, queueItToken: token };
}

function* pass(queueId: string, report: typeof queueItServicePass | typeof queueItCampaignPass) {
  yield* put(isLoadingQueueIt(true));
  try {
    const result = yield* queueIt(queueId);
    // Without a token it forgets the last one.
    yield* put(report({ token: result.queueItToken }));
    return result;
  } finally {
    yield* put(isLoadingQueueIt(false));
  }
}

export const queueItVimoService = () => pass(globalAppConfigs().queueItQueueId, queueItServicePass);
export const queueItCampaign = () => pass(globalAppConfigs().queueItCampaignQueueId, queueItCampaignPass);
