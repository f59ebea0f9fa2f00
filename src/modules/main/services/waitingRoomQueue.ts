// Takes the customer through a virtual waiting room.
import { store } from "@/framework/store/storeIndex";
import { setIsQueueItWebviewOpened } from "@/framework/system/systemActions";
import { uuid } from "@/platform/crypto/uuid";
import { buildSetting } from "@/platform/device/buildSettings";
import * as plainStore from "@/platform/storage/plainStore";
import { onceQueueEvent, type QueueResult, runQueue } from "@/platform/vendors/waitingRoom";

interface QueueRun {
  isSuccess: boolean;
  /** True if the customer has closed the waiting room. They need no message then. */
  isClosed?: boolean;
  token?: string;
}

const USER_CLOSED_QUEUING_PAGE = "USER_CLOSED_QUEUING_PAGE";
/** Prevents an endless loop if the waiting room sends everybody back to the start. */
const MAX_RESTARTS = 3;

const storageKey = (queueId: string) => `${queueId}EnqueueToken`;

/** Creates the token for a new place at the end of the queue. Resolves with "" if the token can't be stored. */
export async function getNewEnqueueToken(queueId: string): Promise<string> {
  const token = uuid();
  return plainStore.set(storageKey(queueId), token).then(
    () => token,
    () => "",
  );
}

const clearEnqueueToken = (queueId: string): Promise<void> =>
  plainStore.set(storageKey(queueId), "").catch(() => undefined);

const reportPage = (isShown: boolean) => store.dispatch(setIsQueueItWebviewOpened(isShown));

let endLastRun = () => {};

/** Ends the current run, as if the customer had closed the waiting room's page. */
export const leaveQueue = (): void => endLastRun();

/** Resolves when the waiting room responds, when the customer closes its page, or when another run begins. */
async function run(queueId: string, enqueueToken: string, language: string): Promise<QueueResult> {
  endLastRun();
  const subscriptions: (() => void)[] = [onceQueueEvent("openingQueueView", () => reportPage(true))];
  const closed = new Promise<QueueResult>((resolve) => {
    endLastRun = () => resolve({ token: "", state: USER_CLOSED_QUEUING_PAGE });
    subscriptions.push(onceQueueEvent("webViewClosed", endLastRun));
  });
  const request = {
    customerId: buildSetting("QUEUE_IT_CUSTOMER_ID"),
    queueId,
    enqueueToken,
    layout: "mobile",
    language: language === "zh" ? "zh-HK" : "en",
  };
  try {
    return await Promise.race([runQueue(request), closed]);
  } finally {
    for (const end of subscriptions) end();
    reportPage(false);
  }
}

/**
 * Resolves when the customer has passed or left the waiting room. Never rejects. If the waiting room responds that it's
 * unavailable, the customer gets in.
 */
export async function startQueue(
  queueId: string,
  enqueueToken: string,
  language: string,
  restarts = MAX_RESTARTS,
): Promise<QueueRun> {
  try {
    const { state, token } = await run(queueId, enqueueToken, language);
    if (state === USER_CLOSED_QUEUING_PAGE) return { isSuccess: false, isClosed: true };
    if (state === "RestartedSession") {
      if (restarts === 0) return { isSuccess: false };
      return await startQueue(queueId, await getNewEnqueueToken(queueId), language, restarts - 1);
    }
    if (state === "Passed" || state === "Disabled") await clearEnqueueToken(queueId);
    return { isSuccess: true, token };
  } catch {
    return { isSuccess: false, token: "" };
  }
}
