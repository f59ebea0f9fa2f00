import { createAction } from "@reduxjs/toolkit";
import type { PushedLogs } from "@/framework/log/keptLogs";
import type { SentLogs } from "../updateLog";

/** Saves records on the device. */
const PUSH_LOG = "app/main-logger-appinsight/actions/logActions/PUSH_LOG";
export const pushLog = createAction<PushedLogs>(PUSH_LOG);

/** An attempt to send saved records has ended. */
const UPDATE_LOG = "app/main-logger-appinsight/actions/logActions/UPDATE_LOG_STATUS";
export const updateLogStatus = createAction<SentLogs>(UPDATE_LOG);
