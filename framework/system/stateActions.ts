// Action creators for the system's state. `actionTypes.ts` contains their types.
import { createAction } from "@reduxjs/toolkit";
import type { Origin } from "@/platform/links/links";
import * as types from "../actionTypes";
import type { DeviceInfo, PreLoginConfig, UserConfig } from "./types";

export const fetchPreLoginConfigSuccess = createAction<PreLoginConfig>(types.FETCH_PRE_LOGIN_CONFIG_SUCCESS);
export const fetchPostLoginConfigSuccess = createAction<UserConfig>(types.FETCH_POST_LOGIN_CONFIG_SUCCESS);
/** The payload is the support content by language. */
export const fetchSupportInfoSuccess = createAction<Record<string, unknown>>(types.FETCH_SUPPORT_INFO_SUCCESS);
export const startAppFailure = createAction<unknown>(types.START_APP_FAILURE);
export const storeBuildInfo = createAction<Partial<DeviceInfo>>(types.STORE_BUILD_INFO);

export const setDeeplink = createAction<{ url: string | null; origin?: Origin }>(types.SET_DEEPLINK);

/** The token from the waiting room. Some senders call it `queueItToken`. */
interface QueuePass {
  token?: string;
  queueItToken?: string;
}
export const setQueueItServicePass = createAction<QueuePass | undefined>(types.QUEUE_IT_SERVICE_PASS);
export const setQueueItCampaignPass = createAction<QueuePass | undefined>(types.QUEUE_IT_CAMPAIGN_PASS);
export const isLoadingQueueIt = createAction<boolean>(types.IS_LOADING_QUEUE_IT);

export const topBarTitleChanged = createAction<{ title?: string } | undefined>(types.TOP_BAR_TITLE_CHANGED);
export const showBackdrop = createAction<{ showTabs?: boolean } | undefined>(types.SHOW_BACKDROP);
export const bottomTabSelected = createAction<{ selectedTabIndex: number; unselectedTabIndex?: number }>(
  types.BOTTOM_TAB_SELECTED,
);
/** Reports a screen view. */
export const reportScreenView = createAction<{ screen: string }>(types.GOOGLE_ANALYTICS);
