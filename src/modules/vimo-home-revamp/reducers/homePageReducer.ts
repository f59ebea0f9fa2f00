/*
 * Holds the state of the home screen: its banners, the last error, the selected promo tab, whether
 * the bottom sheet is expanded, and which overlay has its turn. The pop-up queue works through
 * `activeOverlayName`: the tutorial shows only while its own name is stored there.
 */
import { createReducer } from "@reduxjs/toolkit";
import { VIMO_HOME_REVAMP_DISAPPEARED } from "@/framework/actionTypes";
import { setBottomsheetExpanded } from "@/framework/sharedActions";
import { type HomeBannerState, PROMO_TAB_STATE_EVENTS, PROMO_TAB_STATE_OFFERS } from "@/src/shared/customer/types";
import { REQUEST_PERMISSIONS_MODAL_NAME } from "@/src/shared/messages/journeyNames";
import * as actions from "../actions/homePageActions";

/**
 * Leaves out `activeOverlayName`, which stays undefined until the first `setActiveOverlayName`.
 */
const initial: HomeBannerState = {
  home: [],
  error: {},
  promoTabState: PROMO_TAB_STATE_EVENTS,
  bottomSheetExpanded: false,
};

export const homePageReducer = createReducer(initial, (builder) => {
  // Starting a fetch empties `home` at once, so banners from an earlier load don't remain while
  // the new ones are on their way.
  builder
    .addCase(actions.fetchHomeBannerStarted, (state) => ({ ...state, home: [] }))
    .addCase(actions.fetchHomeBannerSuccess, (state, { payload }) => ({ ...state, home: payload }))
    .addCase(actions.fetchHomeBannerFailed, (state, { payload }) => ({ ...state, home: [], error: payload }))
    .addCase(actions.setPromoTabState, (state, { payload }) => {
      // Any value but the offers tab, including a missing payload, selects events.
      const isOffers = payload?.promoTabState === PROMO_TAB_STATE_OFFERS;
      state.promoTabState = isOffers ? PROMO_TAB_STATE_OFFERS : PROMO_TAB_STATE_EVENTS;
    })
    .addCase(setBottomsheetExpanded, (state, { payload }) => {
      state.bottomSheetExpanded = payload.bottomSheetExpanded;
    })
    .addCase(actions.setActiveOverlayName, (state, { payload }) => {
      state.activeOverlayName = payload;
    })
    .addCase(VIMO_HOME_REVAMP_DISAPPEARED, (state) => {
      // Closes the sheet when the customer leaves the home screen. The permission prompts are pages over it, so they
      // don't count.
      if (state.activeOverlayName !== REQUEST_PERMISSIONS_MODAL_NAME) state.bottomSheetExpanded = false;
    });
});
