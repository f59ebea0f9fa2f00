// Actions for the app's configuration, its tabs and the questions for permissions.
import { createAction } from "@reduxjs/toolkit";
import { APP_START } from "../actionTypes";
import type { Failure, SystemStatusReply } from "./types";

export interface AppStartOptions {
  /** True if the app starts with the configuration in the state, without fetching a new one. */
  useAppConfigFromState?: boolean;
  clearBottomTabs?: boolean;
  /** Opens the PIN screen at once. */
  asksForPasscode?: boolean;
}
export const appStart = createAction<AppStartOptions | undefined>(APP_START);

export const fetchAppConfigStarted = createAction("app/system/actions/appActions/FETCH_APP_CONFIG_STARTED");

export const FETCH_APP_CONFIG_SUCCESS = "app/system/actions/appActions/FETCH_APP_CONFIG_SUCCESS";
export const fetchAppConfigSuccess = createAction(FETCH_APP_CONFIG_SUCCESS);

export const fetchAppConfigFailure = createAction<Failure>("app/system/actions/appActions/FETCH_APP_CONFIG_FAILURE");

export const LOAD_USER_CONFIG_FAILURE = "app/system/actions/appActions/LOAD_USER_CONFIG_FAILURE";
export const loadUserConfigFailure = createAction<unknown>(LOAD_USER_CONFIG_FAILURE);

/** Sets the modules of the tabs, in their order. */
export const setTabList = createAction<readonly string[]>("app/system/actions/appActions/SET_TAB_LIST");

export const setRequestNotificationPermissionTimestamp = createAction<string>(
  "app/system/actions/appActions/SET_REQUEST_NOTIFICATION_PERMISSION_TIMESTAMP",
);

const SET_IS_REQUESTED_OS_Notification = "app/system/actions/appActions/SET_IS_REQUESTED_OS_Notification";
export const setIsRequestedOSNotification = createAction<boolean>(SET_IS_REQUESTED_OS_Notification);

export const FETCH_SYSTEM_STATUS_REQUEST = "FETCH_SYSTEM_STATUS_REQUEST";
export const fetchSystemStatusRequest = createAction(FETCH_SYSTEM_STATUS_REQUEST);

const FETCH_SYSTEM_STATUS_START = "FETCH_SYSTEM_STATUS_START";
export const fetchSystemStatusStart = createAction(FETCH_SYSTEM_STATUS_START);

const FETCH_SYSTEM_STATUS_SUCCESS = "FETCH_SYSTEM_STATUS_SUCCESS";
export const fetchSystemStatusSuccess = createAction<SystemStatusReply>(FETCH_SYSTEM_STATUS_SUCCESS);

const FETCH_SYSTEM_STATUS_FAILURE = "FETCH_SYSTEM_STATUS_FAILURE";
export const fetchSystemStatusFailure = createAction<Failure>(FETCH_SYSTEM_STATUS_FAILURE);
