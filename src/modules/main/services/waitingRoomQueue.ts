// Runs the customer through the virtual waiting room that stands before the insurer's services.
import { store } from "@/framework/store/storeIndex";
import { setIsQueueItWebviewOpened } from "@/framework/system/systemActions";
import { uuid } from "@/platform/crypto/uuid";
import { buildSetting } from "@/platform/device/buildSettings";
import * as plainStore from "@/platform/storage/plainStore";
import { onceQueueEvent, type QueueResult, runQueue } from "@/platform/vendors/waitingRoom";

interface QueueRun {
  isSuccess: boolean;
  /** By the customer, who needn't be told why he isn't let in. */
  isClosed?: boolean;
  token?: string;
}

const USER_CLOSED_QUEUING_PAGE = "USER_CLOSED_QUEUING_PAGE";
/** A waiting room that sends everybody back to the start would otherwise be asked without end. */
const MAX_RESTARTS = 3;

const storageKey = (queueId: string) => `${queueId}EnqueueToken`;

/** Takes a new place at the end of the queue. "" when it can't be kept. */
export async function getNewEnqueueToken(queueId: string): Promise<string> {
  const token = uuid();
  return plainStore.set(storageKey(queueId), token).then(
    () => token,
    () => "",
  );
}

const clearEnqueueToken = (queueId: string): Promise<void> =>
  plainStore.set(storageKey(queueId), "").catch(() => undefined);

const showsPage = (isShown: boolean) => store.dispatch(setIsQueueItWebviewOpened(isShown));

let leaveLast = () => {};

/** Ends the last run like a customer who closes the queue's page. */
export const leaveQueue = (): void => leaveLast();

/** Settled by the waiting room's answer, by the customer who closes the queue's page, or by a run that takes its place. */
async function run(queueId: string, enqueueToken: string, language: string): Promise<QueueResult> {
  leaveLast();
  const subscriptions: (() => void)[] = [onceQueueEvent("openingQueueView", () => showsPage(true))];
  const closed = new Promise<QueueResult>((resolve) => {
    leaveLast = () => resolve({ token: "", state: USER_CLOSED_QUEUING_PAGE });
    subscriptions.push(onceQueueEvent("webViewClosed", leaveLast));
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
    showsPage(false);
  }
}

/** Never rejects. A waiting room that can't tell who is next lets everybody in. */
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
