// The feature's links. Whatever they open next gets the origin of the link that began it.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

const type = (name: string) => `app/vimo-my-privileges/actions/deepLinkActions/${name}`;

export type LinkRequest = ReturnType<typeof withLink>;

const TABS = ["privileges", "events", "offers"];

/** The tab's list, and the one that the link names: anywhere in it, the first of these. */
export const deepLinkToListPageAction = createAction(type("DEEPLINK_TO_LIST"), (componentId: string, url: string) => ({
  payload: { componentId, url, tabState: TABS.find((tab) => url.includes(`${tab}-tab`)) ?? (false as const) },
}));

/** A partner's page. */
export const deepLinkToDetailsPageAction = createAction(type("DEEPLINK_TO_DETAILS"), withLink);

export const deepLinkToOfferDetailsPageAction = createAction(type("DEEPLINK_TO_OFFER_DETAIL"), withLink);

export const deepLinkToMakeCall = createAction(type("DEEPLINK_TO_MAKE_CALL"), withLink);

/** The contact centre. */
export const deepLinkToGenericSupport = createAction(type("DEEPLINK_TO_GENERIC_SUPPORT"), () => ({ payload: {} }));

/** The customer's agents. Who has none gets the contact centre. */
export const deepLinkToMyAgents = createAction(type("DEEPLINK_TO_MY_AGENTS"), () => ({ payload: {} }));

export const deepLinkToMeetOurConsultant = createAction(type("DEEPLINK_TO_MEET_OUR_CONSULTANT"), withLink);
export const deepLinkToMeetOurConsultantSuccess = createAction(
  type("DEEPLINK_TO_MEET_OUR_CONSULTANT_SUCCESS"),
  withLink,
);

export const deepLinkToLeadGeneration = createAction(type("DEEPLINK_TO_LEAD_GENERATION"), withLink);
export const deepLinkToLeadGenerationSuccess = createAction(type("DEEPLINK_TO_LEAD_GENERATION_SUCCESS"), withLink);

/** A campaign's own pages. */
export const deepLinkToMyPrivilegesOfferDetailWebView = createAction(
  type("DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW"),
  withLink,
);
export const DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_SUCCESS = type(
  "DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_SUCCESS",
);
export const DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_FAILURE = type(
  "DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_FAILURE",
);

/** Explains one service of a partner's page. */
export const deepLinkToShowOptionPopup = createAction(type("DEEPLINK_TO_SHOW_OPTION_POPUP"), withLink);
