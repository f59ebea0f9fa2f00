// The telemetry appender's part of the state.
import type { KeptLogs, LogConfig } from "@/framework/log/types";

export interface AppenderConfig extends LogConfig {
  /** Attempts that may fail before a record is given up. */
  postLogRetryLimit?: number;
  /** The name of every event. */
  analyticsEventName?: string;
  /** Records are dropped otherwise. */
  isLogEnabled?: boolean;
}

/** How a batch was taken. "200" is the code of success. */
export interface SendResult {
  code: string;
  message: string;
}

declare module "@/framework/state" {
  interface RootState {
    "main-logger-appinsight"?: { config?: AppenderConfig };
  }
  interface PersistedState {
    "main-logger-appinsight-log"?: KeptLogs;
  }
}
