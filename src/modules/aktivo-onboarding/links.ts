// The handlers of the feature's links, by the path after "aktivo-onboarding".
import * as links from "./actions/deepLinkActions";

export const linkHandlers = {
  "": links.deepLinkToAktivo,
  "/tracker": links.deepLinkToAktivoTracker,
  "/revoke-tracker": links.deepLinkToAktivoRevokeTracker,
  "/tracker-createaccount": links.openTrackerAktivoCreateAccount,
  "/tracker/connect": links.deeplinkToTrackerConnect,
  "/tracker/connect/success": links.deeplinkToTrackerConnectSuccess,
  "/webview": links.deepLinkToAktivoWebView,
  "/toggle-tracker": links.deeplinkToToggleTracker,
  "/intro": links.deeplinkToShowIntroModal,
  "/rules/jov-goal": links.deeplinkToJovGoalRules,
  "/rules/my-wellness": links.deeplinkToMyWellnessRules,
  "/tnc": links.deeplinkToShowTnc,
  "/jov-goal": links.deeplinkToJovGoal,
  "/my-wellness": links.deeplinkToMyWellness,
  "/my-challenge": links.deeplinkToMyChallenge,
  "/activity-summary": links.deeplinkToActivitySummary,
  "/tracker-sync": links.deeplinkToTrackerSync,
};
