// The home page's shared state: its pop-up banners, the sheet, and which pop-up it draws.
import { createAction } from "@reduxjs/toolkit";
import type { BannerState, HomeBanner, PromoTabState } from "@/src/shared/customer/types";

export const fetchHomeBannerStarted = createAction(
  "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_STARTED",
);

export const fetchHomeBannerSuccess = createAction<readonly HomeBanner[]>(
  "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_SUCCESS",
);

export const fetchHomeBannerFailed = createAction<BannerState["error"]>(
  "app/vimo-home-revamp/actions/bannerActions/FETCH_HOME_BANNER_FAILED",
);

/** Anything but a known list means the events. */
export const setPromoTabState = createAction<{ promoTabState: PromoTabState | false }>(
  "app/vimo-home-revamp/actions/bannerActions/SET_PROMO_TAB_STATE",
);

/** Which pop-up the home screen draws now, by its journey's name. "" for none. */
export const setActiveOverlayName = createAction<string>(
  "app/vimo-home-revamp/actions/bannerActions/SET_ACTIVE_OVERYLAY_NAME",
);
