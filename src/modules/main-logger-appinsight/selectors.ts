import { emptyList, emptyRecord } from "@/framework/empty";
import type { LogRecord } from "@/framework/log/types";
import type { RootState } from "@/framework/state";
import type { AppenderConfig } from "./types";

const config = (state: RootState): AppenderConfig => state["main-logger-appinsight"]?.config ?? emptyRecord;

export const getLogLevel = (state: RootState): string => config(state).logLevel ?? "INFO";
export const getLogQueueSize = (state: RootState): number => config(state).logQueueSize ?? 180;
export const getFlushLogCount = (state: RootState): number => config(state).flushLogCount ?? 5;
export const getShouldPersistLog = (state: RootState): boolean => config(state).shouldPersistLog ?? false;
export const getPostLogRetryLimit = (state: RootState): number => config(state).postLogRetryLimit ?? 3;
export const getEventName = (state: RootState): string => config(state).analyticsEventName ?? "AppInsight Log";
export const getIsLogEnabled = (state: RootState): boolean => config(state).isLogEnabled ?? false;

/** Returns the oldest records that are saved on the device, by default all. */
export const getLogs = (state: RootState, count?: number): readonly LogRecord[] =>
  (state.persistedReducer?.["main-logger-appinsight-log"]?.logs ?? emptyList).slice(0, count);
