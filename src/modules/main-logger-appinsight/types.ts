// The telemetry appender's part of the state.
import type { LogConfig, SavedLogs } from "@/framework/log/types";

export interface AppenderConfig extends LogConfig {
  /** The number of retries before a record is dropped. */
  postLogRetryLimit?: number;
  /** The name of all events that come from the log. */
  analyticsEventName?: string;
  /** If false, all records are dropped. */
  isLogEnabled?: boolean;
}

/** The result of an attempt to send records. The code is "200" if it worked. */
export interface SendResult {
  code: string;
  message: string;
}

declare module "@/framework/state" {
  interface RootState {
    "main-logger-appinsight"?: { config?: AppenderConfig };
  }
  interface PersistedState {
    "main-logger-appinsight-log"?: SavedLogs;
  }
}
