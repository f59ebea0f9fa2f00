import { createReducer } from "@reduxjs/toolkit";
import { noLogs, withPushed } from "@/framework/log/keptLogs";
import type { KeptLogs } from "@/framework/log/types";
import { pushLog, updateLogStatus } from "../actions/logActions";
import { updateLog } from "../updateLog";

export const logReducer = createReducer<KeptLogs>(noLogs, (builder) => {
  builder
    .addCase(pushLog, (state, { payload }) => withPushed(state, payload))
    .addCase(updateLogStatus, (state, { payload }) => ({ logs: updateLog(state.logs, payload) }));
});
