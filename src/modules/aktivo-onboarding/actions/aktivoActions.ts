// The tracker: its start and sign-in, the terms, the sources of steps and their upload.
import { createAction } from "@reduxjs/toolkit";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { AgreedTerms, AktivoCredentials, PhoneState, TrackerDevice } from "@/src/shared/tracker/types";

const type = (name: string) => `app/aktivo-onboarding/actions/aktivoActions/${name}`;

interface OfDevice {
  device: TrackerDevice;
}

// ---- start and sign-in ----

/** Checks the terms. Where they are accepted, signs in and uploads. */
export const setupAktivoRequest = createAction(type("SETUP_AKTIVO_REQUEST"));
export const initAktivoSuccess = createAction(type("INIT_AKTIVO_SUCCESS"));
export const initAktivoFailure = createAction(type("INIT_AKTIVO_FAILURE"));
/** Only complete credentials count. */
export const fetchAktivoTokenSuccess = createAction(
  type("FETCH_AKTIVO_TOKEN_SUCCESS"),
  (credentials: AktivoCredentials & { expiresIn: number }) => ({ payload: { ...credentials } }),
);
export const loginAktivoRequest = createAction(type("LOGIN_AKTIVO_REQUEST"));
export const loginAktivoSuccess = createAction<AktivoCredentials>(type("LOGIN_AKTIVO_SUCCESS"));
export const loginAktivoFailure = createAction(type("LOGIN_AKTIVO_FAILURE"));
/** The tracker has signed out, or nobody waits for it any more. */
export const aktivoInvalidateUserComplete = createAction(type("AKTIVO_INVALIDATE_USER_COMPLETE"));
/** The customer is told on the settings screen, with this code; anywhere, when it's the answer to a press. */
export const aktivoCallFailure = createAction(type("AKTIVO_CALL_FAILURE"), (errorCode: string, isAnswer = false) => ({
  payload: { errorCode, isAnswer },
}));

// ---- terms ----

export const checkAgreeAktivoTnc = createAction(type("CHECK_AGREE_AKTIVO_TNC"));
export const checkAgreeAktivoTncSuccess = createAction<{ customerState?: ConsentDocument }>(
  type("CHECK_AGREE_AKTIVO_TNC_SUCCESS"),
);
export const checkAgreeAktivoTncFailure = createAction(type("CHECK_AGREE_AKTIVO_TNC_FAILURE"));
export const agreedAktivoTnc = createAction(
  type("AGREED_AKTIVO_TNC"),
  (
    agreedAktivoTnc: boolean,
    agreedJovGoalTnc: boolean,
    hasJovGoal: boolean,
  ): {
    payload: AgreedTerms;
  } => ({ payload: { agreedAktivoTnc, agreedJovGoalTnc, hasJovGoal } }),
);

// ---- sources ----

/** Leads the customer from the settings screen to a connected source. */
export const startConnectFlow = createAction(
  type("START_CONNECT_FLOW"),
  (device: TrackerDevice, componentId: string) => ({ payload: { device, componentId } }),
);
/** Connects it at once. With the id of the settings screen, the page over that one closes. */
export const connectDevice = createAction(
  type("CONNECT_REQUEST"),
  (device: TrackerDevice, trackerSetupScreenComponentId?: string) => ({
    payload: { device, trackerSetupScreenComponentId },
  }),
);
/** Whether the source shows that something is under way. */
export const setIsBusy = createAction<OfDevice & { isBusy: boolean }>(type("SET_IS_BUSY"));
/** The customer wants this phone's own steps to count for him, and for nobody else. */
export const phoneConnected = createAction<PhoneState>(type("PHONE_CONNECTED"));
/** The customer is led to this watch's partner, and gives up the other one. */
export const watchChosen = createAction<OfDevice>(type("WATCH_CHOSEN"));
/** How the partner's page has ended. */
export const connectDeviceSuccess = createAction<OfDevice>(type("CONNECT_DEVICE_SUCCESS"));
export const connectDeviceFailure = createAction<OfDevice>(type("CONNECT_DEVICE_FAILURE"));
/** How the source is after an attempt. */
export const connectSuccess = createAction<OfDevice>(type("CONNECT_SUCCESS"));
export const connectFailure = createAction<OfDevice>(type("CONNECT_FAILURE"));
/** Asks the customer first. */
export const disconnectDevice = createAction(type("DISCONNECT_REQUEST"), (device: TrackerDevice) => ({
  payload: { device },
}));
export const disconnectTracker = createAction<OfDevice>(type("DISCONNECT_TRACKER"));
const disconnected = (device: TrackerDevice) => ({ payload: { device, connected: false } });
export const disconnectSuccess = createAction(type("DISCONNECT_SUCCESS"), disconnected);
export const disconnectFailure = createAction(type("DISCONNECT_FAILURE"), disconnected);
/** From now on the phone's settings help, not another question. */
export const aktivoDeviceConnectAttempt = createAction<OfDevice>(type("AKTIVO_DEVICE_CONNECT_ATTEMPT"));

export const fetchConnectInfo = createAction(type("FETCH_CONNECT_INFO_REQUEST"));
export const fetchConnectInfoSuccess = createAction<
  OfDevice & { connected: boolean; revoked?: boolean; isPlayStorePackageInstalled?: boolean }
>(type("FETCH_CONNECT_INFO_SUCCESS"));
export const fetchConnectInfoFailure = createAction(type("FETCH_CONNECT_INFO_FAILURE"));
export const setTrackerPageComponentId = createAction<{ componentId: string }>(type("SET_TRACKER_PAGE_COMPONENT_ID"));

// ---- upload ----

export const syncAktivoRequest = createAction(type("SYNC_AKTIVO_REQUEST"));
export const syncAktivoSuccess = createAction<{ lastSyncTime: string }>(type("SYNC_AKTIVO_SUCCESS"));
