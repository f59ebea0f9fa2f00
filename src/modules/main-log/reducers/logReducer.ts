import { createReducer } from "@reduxjs/toolkit";
import { noLogs, withPushed } from "@/framework/log/keptLogs";
import type { KeptLogs } from "@/framework/log/types";
import { pushLog, removeLog } from "../actions/logActions";

export const logReducer = createReducer<KeptLogs>(noLogs, (builder) => {
  builder
    .addCase(pushLog, (state, { payload }) => withPushed(state, payload))
    .addCase(removeLog, (state, { payload }) => ({ logs: state.logs.slice(payload.flushLogCount) }));
});
