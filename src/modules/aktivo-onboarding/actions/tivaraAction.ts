// Actions for the customer's account in the wellness web app, and for loading the settings screen.
import { createAction } from "@reduxjs/toolkit";

const type = (name: string) => `app/aktivo-onboarding/actions/tivaraAction/${name}`;

/** `mark` is the same in all log lines of an operation. */
interface Marked {
  meta?: { mark?: string };
}

/** Other features get this action creator by its name, from `actionRegistry`. The payload isn't used. */
export const fetchAktivoToken = createAction<unknown>(type("FETCH_AKTIVO_TOKEN"));
export const loadTrackerSettingPage = createAction(type("LOAD_TRACKER_SETTING_PAGE"), () => ({ payload: {} }));
export const deviceConnectStateUpdated = createAction(type("DEVICE_CONNECT_STATE_UPDATED"));
/** Logs a failed request. */
export const aktivoLog = createAction<{ code: string; url: string; status?: number | string }>(type("AKTIVO_LOG"));

// ---- dispatched, but not handled yet ----

export const storeAktivoToken = createAction<unknown>(type("STORE_AKTIVO_TOKEN"));
export const clearAktivoToken = createAction(type("CLEAR_AKTIVO_TOKEN"));
export const fetchAktivoApiFailure = createAction(
  type("FETCH_AKTIVO_API_FAILURE"),
  (payload: object, meta?: Marked["meta"]) => ({ payload, meta }),
);
export const aktivoNotExistFlow = createAction<{ isCreateAccountRequired: boolean }>(type("AKTIVO_NOT_EXIST_FLOW"));
export const switchDevicesButtonEnableStatus = createAction<{
  buttonsEnableStatus: Record<"apple" | "google" | "fitbit" | "garmin", boolean>;
}>(type("SWITCH_DEVICES_BUTTON_ENABLE_STATUS"));
export const trackerPageLoading = createAction<
  Record<"isAppleLoading" | "isGoogleLoading" | "isFitbitLoading" | "isGarminLoading", boolean>
>(type("TRACKER_PAGE_LOADING"));
export const campaignIntroShouldShow = createAction(type("CAMPAIGN_INTRO_SHOULD_SHOW"));
export const deviceOnDialogShouldNotShow = createAction(type("DEVICE_ON_DIALOG_SHOULD_NOT_SHOW"));
export const switchHealthDevice = createAction<object>(type("SWITCH_HEALTH_DEVICE"));

// ---- not dispatched yet ----

export const setTrackerPageInFront = createAction<boolean>(type("SET_TRACKER_PAGE_IN_FRONT"));
export const persistValidicInfo = createAction<object>(type("PERSIST_VALIDIC_INFO"));
