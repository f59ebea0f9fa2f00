// The disclaimers that show only until they're accepted.
import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import type { TncDisclaimerState } from "../types";

const FETCH_TNC_DISCLAIMER_STATE_REQUEST =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/FETCH_TNC_DISCLAIMER_STATE_REQUEST";
export const fetchTncDisclaimerState = createAction(FETCH_TNC_DISCLAIMER_STATE_REQUEST);

const FETCH_TNC_DISCLAIMER_STATE_SUCCESS =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/FETCH_TNC_DISCLAIMER_STATE_SUCCESS";
export const fetchTncDisclaimerStateSuccess = createAction<TncDisclaimerState["tncDisclaimerState"]>(
  FETCH_TNC_DISCLAIMER_STATE_SUCCESS,
);

const FETCH_TNC_DISCLAIMER_STATE_FAILURE =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/FETCH_TNC_DISCLAIMER_STATE_FAILURE";
export const fetchTncDisclaimerStateFailure = createAction<PlainFailure>(FETCH_TNC_DISCLAIMER_STATE_FAILURE);

/** The customer has accepted one. */
const PUT_TNC_DISCLAIMER_STATE_REQUEST =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_REQUEST";
export const putTncDisclaimerState = createAction<{ tncId?: string }>(PUT_TNC_DISCLAIMER_STATE_REQUEST);

const PUT_TNC_DISCLAIMER_STATE_SUCCESS =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_SUCCESS";
export const putTncDisclaimerStateSuccess = createAction(PUT_TNC_DISCLAIMER_STATE_SUCCESS);

/** The store has refused. */
const PUT_TNC_DISCLAIMER_STATE_FAILURE =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/PUT_TNC_DISCLAIMER_STATE_FAILURE";
export const putTncDisclaimerStateFailure = createAction(PUT_TNC_DISCLAIMER_STATE_FAILURE);

/** For testers: all of them show again. */
const RESET_TNC_DISCLAIMER_STATE_REQUEST =
  "app/vimo-home-revamp/actions/tncDisclaimerStateActions/RESET_TNC_DISCLAIMER_STATE_REQUEST";
export const resetTncDisclaimerState = createAction(RESET_TNC_DISCLAIMER_STATE_REQUEST);
