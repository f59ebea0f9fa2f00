import { createAction } from "@reduxjs/toolkit";

/** Stores the last tracked press: its screen, and the label of what was pressed. */
const RECORD_PREVIOUS_SCREEN = "app/google-analytics/actions/configActions/RECORD_PREVIOUS_SCREEN";
export const recordPreviousScreen = createAction<{ label: string; screenId: string }>(RECORD_PREVIOUS_SCREEN);

export const setFirebaseAppId = createAction<string>("app/google-analytics/actions/configActions/SET_FIREBASE_APP_ID");

export const setFirebaseInstallationToken = createAction<string>(
  "app/google-analytics/actions/configActions/SET_FIREBASE_INSTALLATION_TOKEN",
);
