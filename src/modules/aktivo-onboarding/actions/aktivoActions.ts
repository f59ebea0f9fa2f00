// Actions for the tracker: start and sign-in, terms, sources of steps and their upload.
import { createAction } from "@reduxjs/toolkit";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { AgreedTerms, AktivoCredentials, PhoneState, TrackerDevice } from "@/src/shared/tracker/types";

const type = (name: string) => `app/aktivo-onboarding/actions/aktivoActions/${name}`;

interface OfDevice {
  device: TrackerDevice;
}

// ---- start and sign-in ----

/** Checks the terms. If the customer has accepted them, signs in and uploads the steps. */
export const setupAktivoRequest = createAction(type("SETUP_AKTIVO_REQUEST"));
export const initAktivoSuccess = createAction(type("INIT_AKTIVO_SUCCESS"));
export const initAktivoFailure = createAction(type("INIT_AKTIVO_FAILURE"));
/** The new credentials. The reducer ignores incomplete ones. */
export const fetchAktivoTokenSuccess = createAction(
  type("FETCH_AKTIVO_TOKEN_SUCCESS"),
  (credentials: AktivoCredentials & { expiresIn: number }) => ({ payload: { ...credentials } }),
);
export const loginAktivoRequest = createAction(type("LOGIN_AKTIVO_REQUEST"));
export const loginAktivoSuccess = createAction<AktivoCredentials>(type("LOGIN_AKTIVO_SUCCESS"));
export const loginAktivoFailure = createAction(type("LOGIN_AKTIVO_FAILURE"));
/** Dispatched at the end of the tracker's sign-out, even if it has failed. */
export const aktivoInvalidateUserComplete = createAction(type("AKTIVO_INVALIDATE_USER_COMPLETE"));
/**
 * Shows an error with this code, but only on the tracker's settings screen. With `isAnswer`, any screen shows it,
 * because the customer is waiting for a result.
 */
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

/**
 * Connects a source from the settings screen: first offers to disconnect the other watch, and shows the tutorial if the
 * customer hasn't read it.
 */
export const startConnectFlow = createAction(
  type("START_CONNECT_FLOW"),
  (device: TrackerDevice, componentId: string) => ({ payload: { device, componentId } }),
);
/**
 * Connects the source without a tutorial. `trackerSetupScreenComponentId` is only for `GoogleFitCloud`: this screen
 * closes at the end.
 */
export const connectDevice = createAction(
  type("CONNECT_REQUEST"),
  (device: TrackerDevice, trackerSetupScreenComponentId?: string) => ({
    payload: { device, trackerSetupScreenComponentId },
  }),
);
/** Shows or hides the source's spinner. */
export const setIsBusy = createAction<OfDevice & { isBusy: boolean }>(type("SET_IS_BUSY"));
/** Stores who has connected the phone's own source. Its steps must not count for other customers on the same phone. */
export const phoneConnected = createAction<PhoneState>(type("PHONE_CONNECTED"));
/** The customer has chosen this watch. If both watches are connected later, the other one is disconnected. */
export const watchChosen = createAction<OfDevice>(type("WATCH_CHOSEN"));
/** The result of the partner's sign-in page. */
export const connectDeviceSuccess = createAction<OfDevice>(type("CONNECT_DEVICE_SUCCESS"));
export const connectDeviceFailure = createAction<OfDevice>(type("CONNECT_DEVICE_FAILURE"));
/** The source's status after an attempt to connect it. */
export const connectSuccess = createAction<OfDevice>(type("CONNECT_SUCCESS"));
export const connectFailure = createAction<OfDevice>(type("CONNECT_FAILURE"));
/** Disconnects the source if the customer confirms it. `disconnectTracker` doesn't ask them. */
export const disconnectDevice = createAction(type("DISCONNECT_REQUEST"), (device: TrackerDevice) => ({
  payload: { device },
}));
export const disconnectTracker = createAction<OfDevice>(type("DISCONNECT_TRACKER"));
const disconnected = (device: TrackerDevice) => ({ payload: { device, connected: false } });
export const disconnectSuccess = createAction(type("DISCONNECT_SUCCESS"), disconnected);
export const disconnectFailure = createAction(type("DISCONNECT_FAILURE"), disconnected);
/**
 * Android: the app has requested the permission once. From now on, the customer may have to grant it in the phone's
 * settings.
 */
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
