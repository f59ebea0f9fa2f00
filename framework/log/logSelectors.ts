import type { RootState } from "../state";
import type { LogConfig } from "./types";

const config = (state: RootState): LogConfig | undefined => state["main-log"]?.config;

export const getLogLevel = (state: RootState): string => config(state)?.logLevel ?? "INFO";
export const getLogQueueSize = (state: RootState): number => config(state)?.logQueueSize ?? 180;
export const getFlushLogInterval = (state: RootState): number => config(state)?.flushLogInterval ?? 5000;
export const getFlushLogCount = (state: RootState): number => config(state)?.flushLogCount ?? 5;
export const getShouldPersistLog = (state: RootState): boolean => config(state)?.shouldPersistLog ?? false;
