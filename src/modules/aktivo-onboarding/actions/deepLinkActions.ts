// Actions for the links below "aktivo-onboarding".
import { createAction } from "@reduxjs/toolkit";
import type { Origin } from "@/platform/links/links";
import { createLinkActions } from "@/src/utils/createLinkActions";

const type = (name: string) => `app/aktivo-onboarding/actions/deepLinkActions/${name}`;

/** `moduleName`, `screenName` and `showView` name a page of the web app. They can be in the query of `url` instead. */
export interface TrackerLink {
  componentId?: string;
  url?: string;
  origin?: Origin;
  moduleName?: string;
  screenName?: string;
  showView?: string;
}

const link = (name: string) =>
  createAction(
    type(name),
    (componentId: string, url: string, origin: Origin = "outside"): { payload: TrackerLink } => ({
      payload: { componentId, url, origin },
    }),
  );

export type TrackerLinkAction = ReturnType<ReturnType<typeof link>>;

// ---- the wellness web app ----

export const deepLinkToAktivo = link("DEEPLINK_AKTIVO_REQUEST");
/** Opens the web app's start page, whatever the link says. Customers without an account see the terms instead. */
export const openTrackerAktivoCreateAccount = (): TrackerLinkAction => ({
  type: deepLinkToAktivo.type,
  payload: { moduleName: "aktivo-onboarding", screenName: "trackerCreateAccount" },
});
export const deepLinkToAktivoSuccess = createAction(type("DEEPLINK_AKTIVO_SUCCESS"));
export const deepLinkToAktivoFailure = createAction<{ name: string; level: string; message: string }>(
  type("DEEPLINK_AKTIVO_FAILURE"),
);

// ---- sources ----

export const deepLinkToAktivoTracker = link("DEEPLINK_AKTIVO_TRACKER_REQUEST");
export const deepLinkToAktivoRevokeTracker = link("DEEPLINK_AKTIVO_REVOKE_TRACKER");
export const partnerPageLink = createLinkActions("aktivo-onboarding", "DEEPLINK_AKTIVO_WEBVIEW");
export const deepLinkToAktivoWebView = partnerPageLink.request;
export const deeplinkToToggleTracker = link("DEEPLINK_TO_TOGGLE_TRACKER");
export const deeplinkToTrackerConnect = link("DEEPLINK_TO_TRACKER_CONNECT");
export const deeplinkToTrackerConnectSuccess = link("DEEPLINK_TO_TRACKER_CONNECT_SUCCESS");
export const deeplinkToTrackerSync = link("DEEPLINK_TO_TRACKER_SYNC");

// ---- terms, rules, and pages that need the terms ----

export const deeplinkToShowIntroModal = link("DEEPLINK_TO_SHOW_INTRO_MODAL");
export const deeplinkToJovGoalRules = link("DEEPLINK_TO_JOV_GOAL_RULES");
export const deeplinkToMyWellnessRules = link("DEEPLINK_TO_MY_WELLNESS_RULES");
export const deeplinkToShowTnc = link("DEEPLINK_TO_SHOW_TNC");
export const deeplinkToJovGoal = link("DEEPLINK_TO_JOV_GOAL");
export const deeplinkToMyWellness = link("DEEPLINK_TO_MY_WELLNESS");
export const deeplinkToMyChallenge = link("DEEPLINK_TO_MY_CHALLENGE");
export const deeplinkToActivitySummary = link("DEEPLINK_TO_ACTIVITY_SUMMARY");
/** Shows an error, since the customer's consents couldn't be read, and then reads them again. */
export const deeplinkToAktivoErrorAlert = createAction<{ errorCode?: string } | undefined>(
  type("DEEPLINK_TO_AKTIVO_ERROR_ALERT"),
);

// ---- not dispatched yet ----

export const deeplinkToCreateProfile = link("DEEPLINK_TO_CREATE_PROFILE");
