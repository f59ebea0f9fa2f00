import { createAction } from "@reduxjs/toolkit";
import type { PushedLogs } from "@/framework/log/savedLogs";
import type { SentLogs } from "../updateLog";

/** Saves records on the device. */
export const pushLog = createAction<PushedLogs>("app/main-logger-appinsight/actions/logActions/PUSH_LOG");

/** The app has tried to send saved records. The payload has the result. */
export const updateLogStatus = createAction<SentLogs>(
  "app/main-logger-appinsight/actions/logActions/UPDATE_LOG_STATUS",
);
