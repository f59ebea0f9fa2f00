import { createAction } from "@reduxjs/toolkit";
import type { PushedLogs } from "@/framework/log/savedLogs";

/** Saves records on the device. */
export const pushLog = createAction<PushedLogs>("app/main-log/actions/logActions/PUSH_LOG");

/** Drops the oldest saved records. */
export const removeLog = createAction<{ flushLogCount: number }>("app/main-log/actions/logActions/REMOVE_LOG");
