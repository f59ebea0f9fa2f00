// The disclaimers that show only until they're accepted.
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

/** The customer has accepted one. */
export const putTncDisclaimerState = createAction<{ tncId?: string }>(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_REQUEST",
);

export const putTncDisclaimerStateSuccess = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_SUCCESS",
);

/** The store has refused. */
export const putTncDisclaimerStateFailure = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_FAILURE",
);

/** For testers: all of them show again. */
export const resetTncDisclaimerState = createAction(
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/RESET_TNC_DISCLAIMER_STATE_REQUEST",
);
