import { createAction } from "@reduxjs/toolkit";

/** The screen of the last tracked press, and what was pressed. */
export const RECORD_PREVIOUS_SCREEN = "app/google-analytics/actions/configActions/RECORD_PREVIOUS_SCREEN";
export const recordPreviousScreen = createAction<{ label: string; screenId: string }>(RECORD_PREVIOUS_SCREEN);
