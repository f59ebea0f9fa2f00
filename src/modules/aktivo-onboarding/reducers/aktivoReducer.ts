// The tracker's state. An action that changes nothing must return the same state, or screens would render again.
import { createReducer } from "@reduxjs/toolkit";
import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL } from "@/framework/actionTypes";
import { DeviceStatusInitialState } from "@/src/shared/tracker/selectors";
import type { AktivoState, DeviceStatus, TrackerDevice } from "@/src/shared/tracker/types";
import * as actions from "../actions/aktivoActions";

const AktivoInitialState: AktivoState = {
  isInit: false,
  isAuth: false,
  checkedCustomerStateError: false,
  agreedAktivoTnc: false,
  agreedJovGoalTnc: false,
  hasJovGoal: false,
  accessToken: "",
  refreshToken: "",
  aktivoUserId: "",
  expiresIn: 0,
  disclaimerCustomerState: {},
  GoogleFit: { ...DeviceStatusInitialState, isPlayStorePackageInstalled: true },
  AppleHealth: DeviceStatusInitialState,
  Fitbit: DeviceStatusInitialState,
  Garmin: DeviceStatusInitialState,
};

const unknownStatus: DeviceStatus = { ...DeviceStatusInitialState, loading: false };

/** Changes fields of a source's status. */
function change(state: AktivoState, device: TrackerDevice | undefined, fields: Partial<DeviceStatus>): void {
  if (!device) return;
  state[device] ??= { ...DeviceStatusInitialState };
  Object.assign(state[device], fields);
}

const resets = [CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL];

export const aktivoReducer = createReducer(AktivoInitialState, (builder) => {
  builder
    .addCase(actions.initAktivoSuccess, (state) => {
      state.isInit = true;
    })
    .addCase(actions.fetchAktivoTokenSuccess, (state, { payload }) => {
      const { accessToken, refreshToken, aktivoUserId, expiresIn } = payload;
      if (accessToken && refreshToken && aktivoUserId) {
        Object.assign(state, { accessToken, refreshToken, aktivoUserId, expiresIn });
      }
    })
    .addCase(actions.loginAktivoSuccess, (state) => {
      state.isAuth = true;
    })
    .addCase(actions.loginAktivoFailure, (state) => {
      state.isAuth = false;
    })
    .addCase(actions.agreedAktivoTnc, (state, { payload }) => {
      Object.assign(state, payload);
    })
    .addCase(actions.checkAgreeAktivoTncSuccess, (state, { payload }) => {
      state.checkedCustomerState = true;
      state.checkedCustomerStateError = false;
      const { customerState } = payload ?? {};
      if (customerState) Object.assign(state, { disclaimerCustomerState: customerState });
    })
    .addCase(actions.checkAgreeAktivoTncFailure, (state) => {
      state.checkedCustomerState = false;
      state.checkedCustomerStateError = true;
    })
    .addCase(actions.fetchConnectInfoSuccess, (state, { payload }) => {
      const { device, connected, revoked, isPlayStorePackageInstalled } = payload ?? {};
      const loading = Boolean(device && state[device]?.isBusy);
      change(state, device, { loading, connected: Boolean(connected), revoked: Boolean(revoked) });
      const status = device && state[device];
      if (status && status.isPlayStorePackageInstalled !== isPlayStorePackageInstalled) {
        status.isPlayStorePackageInstalled = isPlayStorePackageInstalled;
      }
    })
    .addCase(actions.fetchConnectInfoFailure, (state) => {
      for (const device of ["AppleHealth", "GoogleFit", "Garmin", "Fitbit"] as const) state[device] = unknownStatus;
    })
    .addCase(actions.connectDevice, (state, { payload }) => change(state, payload?.device, { loading: true }))
    .addCase(actions.setIsBusy, (state, { payload: { device, isBusy } }) =>
      change(state, device, { isBusy, loading: isBusy }),
    )
    .addCase(actions.watchChosen, (state, { payload }) => {
      state.chosenWatch = payload.device;
    })
    .addCase(actions.connectSuccess, (state, { payload }) =>
      change(state, payload?.device, { connected: true, loading: false }),
    )
    .addCase(actions.connectFailure, (state, { payload }) =>
      change(state, payload?.device, { connected: false, loading: false }),
    )
    .addCase(actions.disconnectSuccess, (state, { payload }) =>
      change(state, payload?.device, { connected: false, loading: false, revoked: false }),
    )
    .addCase(actions.disconnectFailure, (state, { payload }) => {
      change(state, payload?.device, { loading: false });
      // Gives up the attempt. Otherwise `keepChosenWatch` would try to disconnect this watch again, and could show the
      // error again, each time the customer returns to the app.
      state.chosenWatch = undefined;
    })
    .addCase(actions.aktivoDeviceConnectAttempt, (state, { payload }) =>
      change(state, payload?.device, { newAttempt: false }),
    )
    .addCase(actions.setTrackerPageComponentId, (state, { payload }) => {
      state.componentId = payload.componentId;
    })
    .addMatcher(
      ({ type }) => resets.includes(type),
      () => AktivoInitialState,
    );
});
