// The home page's shared state: its pop-up banners, the sheet, and which pop-up it draws.
import { createAction } from "@reduxjs/toolkit";
import type { BannerState, HomeBanner, PromoTabState } from "@/src/shared/customer/types";

const FETCH_HOME_BANNER_STARTED = "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_STARTED";
export const fetchHomeBannerStarted = createAction(FETCH_HOME_BANNER_STARTED);

const FETCH_HOME_BANNER_SUCCESS = "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_SUCCESS";
export const fetchHomeBannerSuccess = createAction<readonly HomeBanner[]>(FETCH_HOME_BANNER_SUCCESS);

const FETCH_HOME_BANNER_FAILED = "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_FAILED";
export const fetchHomeBannerFailed = createAction<BannerState["error"]>(FETCH_HOME_BANNER_FAILED);

const SET_PROMO_TAB_STATE = "app/vimo-home-revamp/actions/bannerActions/SET_PROMO_TAB_STATE";
/** Anything but a known list means the events. */
export const setPromoTabState = createAction<{ promoTabState: PromoTabState | false }>(SET_PROMO_TAB_STATE);

/** Which pop-up the home screen draws now, by its journey's name. "" for none. */
const SET_ACTIVE_OVERYLAY_NAME = "app/vimo-home-revamp/actions/bannerActions/SET_ACTIVE_OVERYLAY_NAME";
export const setActiveOverlayName = createAction<string>(SET_ACTIVE_OVERYLAY_NAME);
