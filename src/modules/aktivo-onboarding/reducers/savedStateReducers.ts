import { createReducer } from "@reduxjs/toolkit";
import { CLEAR_PERSISTED_DATA, CLEAR_PERSISTED_DATA_FOR_REINSTALL } from "@/framework/actionTypes";
import type { AktivoPersistState, CredentialState, PhoneState } from "@/src/shared/tracker/types";
import { disconnectSuccess, loginAktivoSuccess, phoneConnected, syncAktivoSuccess } from "../actions/aktivoActions";
import { persistValidicInfo } from "../actions/tivaraAction";

const AktivoPersistInitialState: AktivoPersistState = { lastSyncTime: "", aktivoUserId: "" };

export const aktivoPersistReducer = createReducer(AktivoPersistInitialState, (builder) => {
  builder
    .addCase(syncAktivoSuccess, (state, { payload }) => {
      state.lastSyncTime = payload.lastSyncTime || state.lastSyncTime;
    })
    .addCase(loginAktivoSuccess, (state, { payload }) => {
      state.aktivoUserId = payload.aktivoUserId || state.aktivoUserId;
    });
});

const PhoneInitialState: PhoneState = { owner: "" };

export const phoneReducer = createReducer(PhoneInitialState, (builder) => {
  builder
    .addCase(phoneConnected, (_state, { payload }) => payload)
    .addCase(disconnectSuccess, (state, { payload }) => (payload.device === "GoogleFit" ? PhoneInitialState : state))
    .addCase(CLEAR_PERSISTED_DATA, () => PhoneInitialState)
    .addCase(CLEAR_PERSISTED_DATA_FOR_REINSTALL, () => PhoneInitialState);
});

const CredentialInitialState: CredentialState = { validicInfo: {} };

export const credentialReducer = createReducer(CredentialInitialState, (builder) => {
  builder.addCase(persistValidicInfo, (_state, { payload }) => ({ validicInfo: { ...payload } }));
});
