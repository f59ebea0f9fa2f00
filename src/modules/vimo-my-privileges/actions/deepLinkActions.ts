// Actions for the feature's links. Most contain the link's origin, for the pages that open next.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

const type = (name: string) => `app/vimo-my-privileges/actions/deepLinkActions/${name}`;

export type LinkRequest = ReturnType<typeof withLink>;

const TABS = ["privileges", "events", "offers"];

/**
 * Opens the privileges tab. `tabState` is the first of `TABS` that the link contains, or false to keep the current
 * list.
 */
export const deepLinkToListPageAction = createAction(type("DEEPLINK_TO_LIST"), (componentId: string, url: string) => ({
  payload: { componentId, url, tabState: TABS.find((tab) => url.includes(`${tab}-tab`)) ?? (false as const) },
}));

/** Opens a partner's page. */
export const deepLinkToDetailsPageAction = createAction(type("DEEPLINK_TO_DETAILS"), withLink);

export const deepLinkToOfferDetailsPageAction = createAction(type("DEEPLINK_TO_OFFER_DETAIL"), withLink);

export const deepLinkToMakeCall = createAction(type("DEEPLINK_TO_MAKE_CALL"), withLink);

/** Opens the contact centre. */
export const deepLinkToGenericSupport = createAction(type("DEEPLINK_TO_GENERIC_SUPPORT"), () => ({ payload: {} }));

/** Opens the list of the customer's agents, or the contact centre if they have none. */
export const deepLinkToMyAgents = createAction(type("DEEPLINK_TO_MY_AGENTS"), () => ({ payload: {} }));

export const deepLinkToMeetOurConsultant = createAction(type("DEEPLINK_TO_MEET_OUR_CONSULTANT"), withLink);
export const deepLinkToMeetOurConsultantSuccess = createAction(
  type("DEEPLINK_TO_MEET_OUR_CONSULTANT_SUCCESS"),
  withLink,
);

export const deepLinkToLeadGeneration = createAction(type("DEEPLINK_TO_LEAD_GENERATION"), withLink);
export const deepLinkToLeadGenerationSuccess = createAction(type("DEEPLINK_TO_LEAD_GENERATION_SUCCESS"), withLink);

/** Opens a campaign's web page. */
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

/** Opens a pop-up that explains one service of a partner. */
export const deepLinkToShowOptionPopup = createAction(type("DEEPLINK_TO_SHOW_OPTION_POPUP"), withLink);
