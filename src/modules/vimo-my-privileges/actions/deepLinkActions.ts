// The feature's links. Whatever they open next gets the origin of the link that began it.
import { createAction } from "@reduxjs/toolkit";
import { withLink } from "@/framework/withLink";

const type = (name: string) => `app/vimo-my-privileges/actions/deepLinkActions/${name}`;

export type LinkRequest = ReturnType<typeof withLink>;

const TABS = ["privileges", "events", "offers"];

/** The tab's list, and the one that the link names: anywhere in it, the first of these. */
const DEEPLINK_TO_LIST = type("DEEPLINK_TO_LIST");
export const deepLinkToListPageAction = createAction(DEEPLINK_TO_LIST, (componentId: string, url: string) => ({
  payload: { componentId, url, tabState: TABS.find((tab) => url.includes(`${tab}-tab`)) ?? (false as const) },
}));

/** A partner's page. */
const DEEPLINK_TO_DETAILS = type("DEEPLINK_TO_DETAILS");
export const deepLinkToDetailsPageAction = createAction(DEEPLINK_TO_DETAILS, withLink);

const DEEPLINK_TO_OFFER_DETAIL = type("DEEPLINK_TO_OFFER_DETAIL");
export const deepLinkToOfferDetailsPageAction = createAction(DEEPLINK_TO_OFFER_DETAIL, withLink);

const DEEPLINK_TO_MAKE_CALL = type("DEEPLINK_TO_MAKE_CALL");
export const deepLinkToMakeCall = createAction(DEEPLINK_TO_MAKE_CALL, withLink);

/** The contact centre. */
const DEEPLINK_TO_GENERIC_SUPPORT = type("DEEPLINK_TO_GENERIC_SUPPORT");
export const deepLinkToGenericSupport = createAction(DEEPLINK_TO_GENERIC_SUPPORT, () => ({ payload: {} }));

/** The customer's agents. Who has none gets the contact centre. */
const DEEPLINK_TO_MY_AGENTS = type("DEEPLINK_TO_MY_AGENTS");
export const deepLinkToMyAgents = createAction(DEEPLINK_TO_MY_AGENTS, () => ({ payload: {} }));

const DEEPLINK_TO_MEET_OUR_CONSULTANT = type("DEEPLINK_TO_MEET_OUR_CONSULTANT");
export const deepLinkToMeetOurConsultant = createAction(DEEPLINK_TO_MEET_OUR_CONSULTANT, withLink);
const DEEPLINK_TO_MEET_OUR_CONSULTANT_SUCCESS = type("DEEPLINK_TO_MEET_OUR_CONSULTANT_SUCCESS");
export const deepLinkToMeetOurConsultantSuccess = createAction(DEEPLINK_TO_MEET_OUR_CONSULTANT_SUCCESS, withLink);

const DEEPLINK_TO_LEAD_GENERATION = type("DEEPLINK_TO_LEAD_GENERATION");
export const deepLinkToLeadGeneration = createAction(DEEPLINK_TO_LEAD_GENERATION, withLink);
const DEEPLINK_TO_LEAD_GENERATION_SUCCESS = type("DEEPLINK_TO_LEAD_GENERATION_SUCCESS");
export const deepLinkToLeadGenerationSuccess = createAction(DEEPLINK_TO_LEAD_GENERATION_SUCCESS, withLink);

/** A campaign's own pages. */
const DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW = type("DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW");
export const deepLinkToMyPrivilegesOfferDetailWebView = createAction(
  DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW,
  withLink,
);
export const DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_SUCCESS = type(
  "DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_SUCCESS",
);
export const DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_FAILURE = type(
  "DEEPLINK_TO_MY_PRIVILEGES_OFFER_DETAIL_WEB_VIEW_FAILURE",
);

/** Explains one service of a partner's page. */
const DEEPLINK_TO_SHOW_OPTION_POPUP = type("DEEPLINK_TO_SHOW_OPTION_POPUP");
export const deepLinkToShowOptionPopup = createAction(DEEPLINK_TO_SHOW_OPTION_POPUP, withLink);
