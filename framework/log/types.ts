// Types of log records and appenders.
import type { FeatureConfig } from "../state";

const logLevel = {
  ALL: "ALL",
  DEBUG: "DEBUG",
  INFO: "INFO",
  WARN: "WARN",
  ERROR: "ERROR",
  OFF: "OFF",
} as const;

export type LogLevel = keyof typeof logLevel;

export const LogLevelEnum: Readonly<Record<LogLevel, number>> = Object.freeze({
  ALL: Number.MIN_SAFE_INTEGER,
  DEBUG: 500,
  INFO: 800,
  WARN: 900,
  ERROR: 1000,
  OFF: Number.MAX_SAFE_INTEGER,
});

export interface LogRecord {
  level: LogLevel;
  module: string;
  deviceDateTime: string;
  message: string;
  jovId?: string;
  /** Set by appenders that send records: an id, and the number of failed attempts. */
  messageId?: string;
  retryCount?: number;
  [field: string]: unknown;
}

export interface LogAppender {
  push(records: readonly LogRecord[]): void;
  flush(): void;
}

/** The log's settings from the server. */
export interface LogConfig extends FeatureConfig {
  /** Records below this level are dropped. The level may be written in upper or lower case. */
  logLevel?: string;
  logQueueSize?: number;
  flushLogInterval?: number;
  flushLogCount?: number;
  shouldPersistLog?: boolean;
}

/** A queue that is saved on the device. */
export interface SavedLogs {
  logs: readonly LogRecord[];
}

declare module "@/framework/state" {
  interface RootState {
    "main-log"?: { config?: LogConfig };
  }
}
