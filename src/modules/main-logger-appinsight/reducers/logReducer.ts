import { createReducer } from "@reduxjs/toolkit";
import { appendLogs, emptySavedLogs } from "@/framework/log/savedLogs";
import type { SavedLogs } from "@/framework/log/types";
import { pushLog, updateLogStatus } from "../actions/logActions";
import { updateLog } from "../updateLog";

export const logReducer = createReducer<SavedLogs>(emptySavedLogs, (builder) => {
  builder
    .addCase(pushLog, (state, { payload }) => appendLogs(state, payload))
    .addCase(updateLogStatus, (state, { payload }) => ({ logs: updateLog(state.logs, payload) }));
});
