// The links to the home screen.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";
import { PROMO_TAB_STATE_EVENTS, PROMO_TAB_STATE_OFFERS, type PromoTabState } from "@/src/shared/customer/types";
import { createLinkActions } from "@/src/utils/createLinkActions";

const type = (name: string) => `app/vimo-home-revamp/actions/deepLinkActions/${name}`;

export const homeLink = createLinkActions("vimo-home-revamp", "DEEPLINK_VIMO_HOME");
export const deepLinkToVimoHome = homeLink.request;

function promoTabOf(url: string): PromoTabState | false {
  if (url.includes("events-tab")) return PROMO_TAB_STATE_EVENTS;
  return url.includes("offers-tab") && PROMO_TAB_STATE_OFFERS;
}

/** Opens the home screen's sheet on one of its lists. */
export const deepLinkToBottomSheet = createAction(
  type("DEEPLINK_TO_BOTTOMSHEET"),
  (...link: Parameters<typeof withLink>) => ({
    payload: { ...withLink(...link).payload, promoTabState: promoTabOf(link[1]) },
  }),
);
