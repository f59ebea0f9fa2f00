import { createReducer } from "@reduxjs/toolkit";
import { appendLogs, emptySavedLogs } from "@/framework/log/savedLogs";
import type { SavedLogs } from "@/framework/log/types";
import { pushLog, removeLog } from "../actions/logActions";

export const logReducer = createReducer<SavedLogs>(emptySavedLogs, (builder) => {
  builder
    .addCase(pushLog, (state, { payload }) => appendLogs(state, payload))
    .addCase(removeLog, (state, { payload }) => ({ logs: state.logs.slice(payload.flushLogCount) }));
});
