import { createAction } from "@reduxjs/toolkit";
import type { PushedLogs } from "@/framework/log/keptLogs";

/** Saves records on the device. */
const PUSH_LOG = "app/main-log/actions/logActions/PUSH_LOG";
export const pushLog = createAction<PushedLogs>(PUSH_LOG);

/** Drops the oldest saved records. */
const REMOVE_LOG = "app/main-log/actions/logActions/REMOVE_LOG";
export const removeLog = createAction<{ flushLogCount: number }>(REMOVE_LOG);
