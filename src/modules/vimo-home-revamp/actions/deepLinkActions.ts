// The links that lead home.
import { createAction } from "@reduxjs/toolkit";
import type { PlainFailure } from "@/net/plainFailure";
import { PROMO_TAB_STATE_EVENTS, PROMO_TAB_STATE_OFFERS, type PromoTabState } from "@/src/shared/customer/types";

const type = (name: string) => `app/vimo-home-revamp/actions/deepLinkActions/${name}`;

const DEEPLINK_VIMO_HOME_REQUEST = type("DEEPLINK_VIMO_HOME_REQUEST");
export const deepLinkToVimoHome = createAction(DEEPLINK_VIMO_HOME_REQUEST, (componentId: string, url: string) => ({
  payload: { componentId, url },
}));

const DEEPLINK_VIMO_HOME_SUCCESS = type("DEEPLINK_VIMO_HOME_SUCCESS");
export const deepLinkToVimoHomeSuccess = createAction(DEEPLINK_VIMO_HOME_SUCCESS);

const DEEPLINK_VIMO_HOME_FAILURE = type("DEEPLINK_VIMO_HOME_FAILURE");
export const deepLinkToVimoHomeFailure = createAction<PlainFailure>(DEEPLINK_VIMO_HOME_FAILURE);

function promoTabOf(url: string): PromoTabState | false {
  if (url.includes("events-tab")) return PROMO_TAB_STATE_EVENTS;
  return url.includes("offers-tab") && PROMO_TAB_STATE_OFFERS;
}

/** Opens the home screen's sheet on one of its lists. */
const DEEPLINK_TO_BOTTOMSHEET = type("DEEPLINK_TO_BOTTOMSHEET");
export const deepLinkToBottomSheet = createAction(DEEPLINK_TO_BOTTOMSHEET, (componentId: string, url: string) => ({
  payload: { componentId, url, promoTabState: promoTabOf(url) },
}));
