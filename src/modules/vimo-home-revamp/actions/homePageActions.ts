// Actions for the home screen's shared state: the pop-up banners, the sheet, and the active pop-up.
import { createAction } from "@reduxjs/toolkit";
import type { HomeBanner, HomeBannerState, PromoTabState } from "@/src/shared/customer/types";

export const fetchHomeBannerStarted = createAction(
  "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_STARTED",
);

export const fetchHomeBannerSuccess = createAction<readonly HomeBanner[]>(
  "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_SUCCESS",
);

export const fetchHomeBannerFailed = createAction<HomeBannerState["error"]>(
  "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_FAILED",
);

/** Selects the tab with the offers if the payload names it, and otherwise the one with the events. */
export const setPromoTabState = createAction<{ promoTabState: PromoTabState | false }>(
  "app/vimo-home-revamp/actions/bannerActions/SET_PROMO_TAB_STATE",
);

/** The name of the pop-up that the home screen shows now, or "". */
export const setActiveOverlayName = createAction<string>(
  "app/vimo-home-revamp/actions/bannerActions/SET_ACTIVE_OVERYLAY_NAME",
);
