import { createReducer } from "@reduxjs/toolkit";
import { CLEAR_PERSISTED_DATA, PASSCODE_NOT_PASS } from "@/framework/actionTypes";
import * as actions from "@/src/shared/customer/actions/permissionActions";
import type { CustomerProfileState } from "@/src/shared/customer/profileTypes";

const initial: CustomerProfileState = {
  isLoading: false,
  isInited: false,
  permissions: null,
  profileFeaturesIds: [],
  profileSettingsIds: [],
  lastUpdateDate: "",
  error: null,
};

export const customerProfileReducer = createReducer(initial, (builder) => {
  builder
    .addCase(actions.setIsLoading, (state) => ({ ...state, isLoading: true }))
    .addCase(actions.fetchPermissionsSuccess, (state, { payload: { data, ...permissions } }) => ({
      ...state,
      ...permissions,
      permissions: data,
      isLoading: false,
    }))
    .addCase(actions.fetchPermissionsFail, (state, { payload }) => ({ ...state, isLoading: false, error: payload }))
    .addCase(actions.fetchPermissionsEnded, (state) => ({ ...state, isInited: true }))
    // The lock cancels the request, so neither its success nor its failure is dispatched.
    .addCase(PASSCODE_NOT_PASS, (state) => ({ ...state, isLoading: false }))
    .addCase(CLEAR_PERSISTED_DATA, () => initial);
});
