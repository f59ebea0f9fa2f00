import { createReducer } from "@reduxjs/toolkit";
import * as actions from "@/src/shared/customer/actions/tncDisclaimerStateActions";
import type { TncDisclaimerState } from "@/src/shared/customer/types";

const initial: TncDisclaimerState = { tncDisclaimerState: {} };

export const tncDisclaimerReducer = createReducer(initial, (builder) => {
  builder
    .addCase(actions.fetchTncDisclaimerState, () => initial)
    .addCase(actions.fetchTncDisclaimerStateSuccess, (_state, { payload }) => ({ tncDisclaimerState: payload }))
    .addCase(actions.fetchTncDisclaimerStateFailure, () => initial);
});
