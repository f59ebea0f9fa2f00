// Passes the log's records to the appenders, a few at a time. The timer isn't in a saga: a restart of the app only ends
// sagas that wait for an action, so the old timer would keep running beside the new one.
import { logConsumer } from "@/framework/log/LogConsumer";
import { logQueue } from "@/framework/log/LogQueue";
import { getFlushLogCount, getFlushLogInterval } from "@/framework/log/logSelectors";
import { logRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { onAppState } from "@/platform/device/appState";

/** The shortest interval that the server can set. A shorter one would keep the phone too busy. */
const MIN_INTERVAL_MS = 1000;

let timer: ReturnType<typeof setTimeout> | undefined;
let unsubscribe: (() => void) | undefined;

function sendToAppenders(count?: number): void {
  if (logRegistry.getAppenders().length === 0) return;
  const state = store.getState();
  const records = logQueue.getLogs(count);
  if (records.length > 0) {
    const device = state.persistedReducer?.deviceInfo;
    const deviceLog = logConsumer.constructDeviceInfoLog({ ...device, systemName: device?.os });
    if (logConsumer.sendToAppender(records, deviceLog)) logQueue.getAndRemoveLogs(records.length);
  }
  logConsumer.flushAppender();
}

function schedule(): void {
  const interval = Math.max(getFlushLogInterval(store.getState()), MIN_INTERVAL_MS);
  timer = setTimeout(() => {
    schedule();
    sendToAppenders(getFlushLogCount(store.getState()));
  }, interval);
}

export function startLogFlush(): void {
  if (timer) return;
  schedule();
  // Passes on all records when the customer leaves the app: the system may kill it, and the last records show what went
  // wrong.
  unsubscribe = onAppState((state) => state !== "active" && sendToAppenders());
}

/** For tests. */
export function stopLogFlush(): void {
  clearTimeout(timer);
  unsubscribe?.();
  timer = undefined;
}
