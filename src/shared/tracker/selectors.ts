// Selectors for the tracker's state, apart from its settings.
import { emptyRecord } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import type { ConsentDocument } from "@/src/shared/customer/consents";
import type { AktivoPersistState, AktivoState, DeviceStatus, TrackerDevice } from "./types";

export const DeviceStatusInitialState: DeviceStatus = {
  loading: true,
  connected: false,
  revoked: false,
  newAttempt: true,
};

const tracker = (state: RootState): Partial<AktivoState> => state["aktivo-onboarding"]?.aktivo ?? emptyRecord;

export const getIsAktivoInit = (state: RootState): boolean => tracker(state).isInit ?? false;
/** True if the last sign-in on the tracker's platform was successful. */
export const getIsAktivoAuth = (state: RootState): boolean => tracker(state).isAuth ?? false;
export const getAktivoUserId = (state: RootState): string => tracker(state).aktivoUserId ?? "";
export const getAktivoAccessToken = (state: RootState): string => tracker(state).accessToken ?? "";
export const getAktivoRefreshToken = (state: RootState): string => tracker(state).refreshToken ?? "";
export const getAktivoExpiresIn = (state: RootState): number => tracker(state).expiresIn ?? 0;
export const getDeviceConfig = (state: RootState, device: TrackerDevice): DeviceStatus =>
  tracker(state)[device] ?? DeviceStatusInitialState;
export const getChosenWatch = (state: RootState): TrackerDevice | undefined => tracker(state).chosenWatch;
/** "" until the settings screen has been shown. Not used yet. */
export const getTrackerSetupScreenComponentId = (state: RootState): string => tracker(state).componentId ?? "";

/** True if the phone's own source or a watch is connected. The cloud link of Google Fit doesn't count. */
export function getIsTrackerEnabled(state: RootState, platform: string): boolean {
  const own: TrackerDevice = platform === "ios" ? "AppleHealth" : "GoogleFit";
  return (["Fitbit", "Garmin", own] as const).some((device) => getDeviceConfig(state, device).connected);
}

/** Always false: the web app's token isn't stored, so the app doesn't know if there is an account. */
export const getIsAktivoAccount = (_state: RootState): boolean => false;

// ---- terms ----

/** True if the last check could read the accepted terms. Undefined until the first check has ended. */
export const getCheckedCustomerState = (state: RootState): boolean | undefined => tracker(state).checkedCustomerState;
export const getCheckedCustomerStateError = (state: RootState): boolean =>
  tracker(state).checkedCustomerStateError ?? false;
/** True if the app knows which terms the customer has accepted. */
export const areTermsKnown = (state: RootState): boolean =>
  getCheckedCustomerState(state) === true && !getCheckedCustomerStateError(state);
export const getAktivoAgreedAktivoTnc = (state: RootState): boolean => tracker(state).agreedAktivoTnc ?? false;
export const getAktivoAgreedJovGoalTnc = (state: RootState): boolean => tracker(state).agreedJovGoalTnc ?? false;
export const getAktivoHasJovGoal = (state: RootState): boolean => tracker(state).hasJovGoal ?? false;
/** Customers with a step-bonus policy have to accept two sets of terms. */
export const getAktivoAgreedTnc = (state: RootState): boolean =>
  getAktivoAgreedAktivoTnc(state) && (!getAktivoHasJovGoal(state) || getAktivoAgreedJovGoalTnc(state));
export const getDisclaimerCustomerState = (state: RootState): ConsentDocument =>
  tracker(state).disclaimerCustomerState ?? emptyRecord;

// ---- stored on the phone ----

const persisted = (state: RootState): Partial<AktivoPersistState> =>
  state.persistedReducer?.aktivoPersist ?? emptyRecord;

export const getLastSyncTime = (state: RootState): string => persisted(state).lastSyncTime ?? "";
export const getPersistAktivoUserId = (state: RootState): string => persisted(state).aktivoUserId ?? "";
/**
 * The id of the customer's account on the tracker's platform. "" after a sign-in, until the first credentials arrive.
 */
export const getTrackerAccountId = (state: RootState): string =>
  getAktivoUserId(state) || getPersistAktivoUserId(state);

export const getPhoneOwner = (state: RootState): string => state.persistedReducer?.aktivoPhone?.owner ?? "";
