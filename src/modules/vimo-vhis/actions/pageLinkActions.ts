// Actions for links to the step bonus's pages.
import { createAction } from "@reduxjs/toolkit";
import { isUntrusted } from "@/net/linkOrigins";
import type { Origin } from "@/platform/links/links";
import { createLinkActions } from "@/src/utils/createLinkActions";
import type { VhisLink } from "./deepLinkActions";

const type = (name: string) => `app/vimo-vhis/actions/deepLinkActions/${name}`;

type Plan = "TRELLAN" | "CORVEL";

interface PageLink extends VhisLink {
  /** The plan, for links to a summary. */
  type?: Plan;
}

const link = (name: string, plan?: Plan) =>
  createAction(type(name), (componentId: string, url: string, origin: Origin = "outside"): { payload: PageLink } => ({
    payload: { componentId, url, origin, ...(plan && { type: plan }) },
  }));

export type PageLinkAction = ReturnType<ReturnType<typeof link>>;

export const vhisWebView = createLinkActions("vimo-vhis", "DEEPLINK_VHIS_WEBVIEW");
export const membershipWebView = createLinkActions("vimo-vhis", "DEEPLINK_MEMBERSHIP_WEBVIEW");
export const rulesWebView = createLinkActions("vimo-vhis", "DEEPLINK_RULES_WEBVIEW");
export const multiTncModal = createLinkActions("vimo-vhis", "DEEPLINK_MULTI_TNC_MODAL");

export const deepLinkToCampaignIntro = link("DEEPLINK_VIMO_VHIS_CAMPAIGN_INTRO");
export const deepLinkToSummary = link("DEEPLINK_TO_VHIS_SUMMARY");
export const deepLinkToTRELLANSummary = link("DEEPLINK_TO_VHIS_SUMMARY", "TRELLAN");
export const deepLinkToCORVELSummary = link("DEEPLINK_TO_VHIS_SUMMARY", "CORVEL");
export const deepLinkToPreviousYrSummary = link("DEEPLINK_TO_VHIS_PREVIOUS_YR_SUMMARY");
export const deepLinkToMultiplePoliciesScreen = link("DEEPLINK_TO_MULTIPLE_POLICIES_SCREEN_REQUEST");
export const deepLinkToVhisSupport = link("DEEPLINK_TO_VHIS_SUPPORT");

/**
 * The customer has pressed "Get started" on the page with the rules. The page closes, and the terms open. Untrusted
 * links get no `componentId`, so that they can't close another page.
 */
export const deeplinkClickRulesGetStarted = createAction(
  type("DEEPLINK_RULES_GET_STARTED_CLICK"),
  (componentId: string, _url?: string, origin: Origin = "outside") => ({
    payload: { componentId: isUntrusted(origin) ? "" : componentId },
  }),
);
