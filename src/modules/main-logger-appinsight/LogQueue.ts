// The telemetry appender's own queue. Records that telemetry hasn't accepted stay in it for a few more attempts.
import { LogQueue } from "@/framework/log/LogQueue";
import type { LogRecord } from "@/framework/log/types";
import { persistor, store } from "@/framework/store/storeIndex";
import { uuid } from "@/platform/crypto/uuid";
import { appState } from "@/platform/device/appState";
import { network } from "@/platform/http/network";
import { AppInsightsClient } from "@/src/shared/analytics/AppInsightsClient";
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

/**
 * Sends telemetry's events and saves the state at once. Both usually happen a little later, but by then the system may
 * have killed the app.
 */
async function flushAll(): Promise<void> {
  AppInsightsClient.getInstance().flush();
  await persistor()?.flush();
}

class AppenderLogQueue extends LogQueue {
  private isFlushingLog = false;

  override push(record: LogRecord): void {
    if (this.checkLogLevel(record.level)) super.push({ ...record, messageId: uuid(), retryCount: 0 });
  }

  /**
   * Sends a few records. If the customer has left the app, sends all, since the system may kill it. Saves the queue
   * instead if the configuration asks for that, or if the customer has left the app and there is no network. Does
   * nothing while an earlier call is running.
   */
  async flushLog(): Promise<void> {
    if (this.isFlushingLog) return;
    this.isFlushingLog = true;
    try {
      const { isInternetReachable } = await network();
      const isInBackground = appState() !== "active";
      const count = isInBackground ? undefined : selectors.getFlushLogCount(store.getState());
      if (isInternetReachable) this.sendSaved(count);
      const isSaving = selectors.getShouldPersistLog(store.getState()) || (isInBackground && !isInternetReachable);
      if (isSaving) this.save();
      else if (isInternetReachable) this.send(count);
      if (isInBackground) await flushAll();
    } catch {
      // Don't log this error: the new record would have to be sent, too, and could cause the next error.
    } finally {
      this.isFlushingLog = false;
    }
  }

  private send(count?: number): void {
    const sentLogs = this.getLogs(count);
    if (sentLogs.length === 0) return;
    const postLogRetryLimit = selectors.getPostLogRetryLimit(store.getState());
    this.logs = updateLog(this.logs, { flushLogResult: sendToSource(sentLogs), postLogRetryLimit, sentLogs });
  }

  private sendSaved(count?: number): void {
    const state = store.getState();
    const sentLogs = selectors.getLogs(state, count);
    if (sentLogs.length === 0) return;
    const postLogRetryLimit = selectors.getPostLogRetryLimit(state);
    store.dispatch(updateLogStatus({ flushLogResult: sendToSource(sentLogs), postLogRetryLimit, sentLogs }));
  }

  /** Saves the queue on the device. Later calls of `flushLog` send it, even after a restart of the app. */
  private save(): void {
    const logs = this.getAndRemoveLogs();
    if (logs.length > 0) store.dispatch(pushLog({ logs, logQueueSize: selectors.getLogQueueSize(store.getState()) }));
  }
}

export const appenderLogQueue = new AppenderLogQueue(selectors);
appenderLogQueue.setStateReader(store.getState);
