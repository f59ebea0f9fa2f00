import { createAction } from "@reduxjs/toolkit";

/** The screen of the last tracked press, and what was pressed. */
const RECORD_PREVIOUS_SCREEN = "app/google-analytics/actions/configActions/RECORD_PREVIOUS_SCREEN";
export const recordPreviousScreen = createAction<{ label: string; screenId: string }>(RECORD_PREVIOUS_SCREEN);

const SET_FIREBASE_APP_ID = "app/google-analytics/actions/configActions/SET_FIREBASE_APP_ID";
export const setFirebaseAppId = createAction<string>(SET_FIREBASE_APP_ID);

const SET_FIREBASE_INSTALLATION_TOKEN = "app/google-analytics/actions/configActions/SET_FIREBASE_INSTALLATION_TOKEN";
export const setFirebaseInstallationToken = createAction<string>(SET_FIREBASE_INSTALLATION_TOKEN);
