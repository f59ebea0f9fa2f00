// Hands the log's records on to the appenders, a few at a time. Its timer belongs to the process: one of a workflow's
// would live on beside that of the next start.
import { logConsumer } from "@/framework/log/LogConsumer";
import { logQueue } from "@/framework/log/LogQueue";
import { getFlushLogCount, getFlushLogInterval } from "@/framework/log/logSelectors";
import { logRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { onAppState } from "@/platform/device/appState";

/** Whatever the server says: a phone has more to do. */
const MIN_INTERVAL_MS = 1000;

let timer: ReturnType<typeof setTimeout> | undefined;
let endWatch: (() => void) | undefined;

function passOn(count?: number): void {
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

function wait(): void {
  const interval = Math.max(getFlushLogInterval(store.getState()), MIN_INTERVAL_MS);
  timer = setTimeout(() => {
    wait();
    passOn(getFlushLogCount(store.getState()));
  }, interval);
}

export function startDrain(): void {
  if (timer) return;
  wait();
  // Who leaves the app may not come back, and what went wrong stands in the last records.
  endWatch = onAppState((state) => state !== "active" && passOn());
}

/** For tests. */
export function stopDrain(): void {
  clearTimeout(timer);
  endWatch?.();
  timer = undefined;
}
