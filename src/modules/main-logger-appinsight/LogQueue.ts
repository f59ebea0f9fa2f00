// The telemetry appender's own queue: it keeps records until telemetry has taken them.
import { LogQueue } from "@/framework/log/LogQueue";
import type { LogRecord } from "@/framework/log/types";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { network } from "@/platform/network";
import { uuid } from "@/platform/uuid";
import { pushLog, updateLogStatus } from "./actions/logActions";
import { postLog } from "./postLog";
import * as selectors from "./selectors";
import type { SendResult } from "./types";
import { updateLog } from "./updateLog";

function sendToSource(records: readonly LogRecord[]): SendResult {
  try {
    return postLog(records);
  } catch {
    return { code: "", message: "" };
  }
}

class AppenderLogQueue extends LogQueue {
  private isFlushingLog = false;

  override push(record: LogRecord): void {
    if (this.checkLogLevel(record.level)) super.push({ ...record, messageId: uuid(), retryCount: 0 });
  }

  /** Sends a few records. A call during another one does nothing. */
  async flushLog(): Promise<void> {
    if (this.isFlushingLog) return;
    this.isFlushingLog = true;
    try {
      const { isInternetReachable } = await network();
      const state = store.getState();
      if (selectors.getShouldPersistLog(state)) this.flushSaved(state, isInternetReachable);
      else if (isInternetReachable) this.flushMemory(state);
    } catch {
      // Logging about a broken log would only feed it.
    } finally {
      this.isFlushingLog = false;
    }
  }

  private flushMemory(state: RootState): void {
    const sentLogs = this.getLogs(selectors.getFlushLogCount(state));
    if (sentLogs.length === 0) return;
    const postLogRetryLimit = selectors.getPostLogRetryLimit(state);
    this.logs = updateLog(this.logs, { flushLogResult: sendToSource(sentLogs), postLogRetryLimit, sentLogs });
  }

  /** What the device saved goes out. New records are saved, and follow at the next call. */
  private flushSaved(state: RootState, isInternetReachable: boolean): void {
    const sentLogs = selectors.getLogs(state, selectors.getFlushLogCount(state));
    if (sentLogs.length > 0 && isInternetReachable) {
      const postLogRetryLimit = selectors.getPostLogRetryLimit(state);
      store.dispatch(updateLogStatus({ flushLogResult: sendToSource(sentLogs), postLogRetryLimit, sentLogs }));
    }
    const logs = this.getAndRemoveLogs();
    if (logs.length > 0) store.dispatch(pushLog({ logs, logQueueSize: selectors.getLogQueueSize(state) }));
  }
}

export const appenderLogQueue = new AppenderLogQueue(selectors);
appenderLogQueue.setStateReader(store.getState);
