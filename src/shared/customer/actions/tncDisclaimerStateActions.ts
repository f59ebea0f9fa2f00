// Actions for disclaimers that show until the customer has accepted them.
import { createAction } from "@reduxjs/toolkit";
import type { SerializedError } from "@/net/serializeError";
import type { TncDisclaimerState } from "../types";

export const fetchTncDisclaimerState = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/FETCH_TNC_DISCLAIMER_STATE_REQUEST",
);

export const fetchTncDisclaimerStateSuccess = createAction<TncDisclaimerState["tncDisclaimerState"]>(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/FETCH_TNC_DISCLAIMER_STATE_SUCCESS",
);

export const fetchTncDisclaimerStateFailure = createAction<SerializedError>(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/FETCH_TNC_DISCLAIMER_STATE_FAILURE",
);

/** Stores that the customer has accepted a disclaimer. */
export const putTncDisclaimerState = createAction<{ tncId?: string }>(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_REQUEST",
);

export const putTncDisclaimerStateSuccess = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_SUCCESS",
);

/** The customer-state store has refused the change. */
export const putTncDisclaimerStateFailure = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_FAILURE",
);

/** For testers: shows all disclaimers again. */
export const resetTncDisclaimerState = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/RESET_TNC_DISCLAIMER_STATE_REQUEST",
);
