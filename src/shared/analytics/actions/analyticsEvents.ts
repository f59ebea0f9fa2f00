// The events that features report to analytics. The arguments have the names of the events' parameters.
import { createAction } from "@reduxjs/toolkit";
import { FIREBASE_ANALYTICS_EVENT } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { markHandled } from "@/platform/markHandled";
import { AppInsightsClient } from "../AppInsightsClient";
import { getScreenNameAsync } from "../screenNames";
import { getPreviousScreen, getScreenNameMapping } from "../selectors";
import type { AnalyticsEvent } from "../types";

type Parameters = Readonly<Record<string, string | number | null | undefined>>;

export const firebaseAnalyticsEvent = createAction<AnalyticsEvent>(FIREBASE_ANALYTICS_EVENT);

// ---- names of screens ----

/**
 * Resolves with the screen's name for events, such as "En/M/PreLogin". In screen views, the language is in lower case:
 * "en/M/PreLogin".
 */
export async function getScreenName(path: string): Promise<string> {
  const state = store.getState();
  const language = getLanguage(state);
  const name = await getScreenNameAsync(path, "APP", getScreenNameMapping(state));
  return name.replace("${language}", language.charAt(0).toUpperCase() + language.slice(1));
}

/** Resolves with the name of the screen that `recordPreviousScreen` has stored last, for example at a tracked press. */
export const getPreviousScreeName = async (): Promise<string> =>
  getScreenName(getPreviousScreen(store.getState()).screenId ?? "");

// ---- helpers for the events below ----

function trackEvent(event: string, params: Parameters): void {
  try {
    store.dispatch(firebaseAnalyticsEvent({ event, params }));
  } catch {
    // Ignored: the caller's work matters more than a failed report.
  }
}

async function trackWithScreenName(event: string, params: Parameters, screen_path: string): Promise<void> {
  const screen_name = await getScreenName(screen_path);
  trackEvent(event, { ...params, screen_path, screen_name });
}

/** Reports an event on a screen, by default the current one. Sends it once the screen's name is known. */
function trackOnScreen(event: string, params: Parameters, screenPath = ScreenIdStack.getCurrentScreenId()): void {
  markHandled(trackWithScreenName(event, params, screenPath));
}

// ---- screens and controls ----

/** Reports that a screen is shown, to analytics and to telemetry. */
export function trackScreenView(screen_name: string, previous_screen: string, screen_path: string): void {
  const params = { screen_name, previous_screen, screen_path };
  trackEvent("screen_view", params);
  AppInsightsClient.getInstance().trackEvent("screen_view", params);
}

export const trackClickCtaButton = (displayed_button_text: string): void =>
  trackOnScreen("click_cta_button", { displayed_button_text });

/** `scroll_direction` is "vertical" or "horizontal". */
export const trackScrollDepth = (scroll_direction: string, threshold: number, screen_path: string): void =>
  trackOnScreen("scroll_depth", { scroll_direction, scroll_depth_threshold: String(threshold) }, screen_path);

// ---- sign-in and settings ----

export const trackLoginSuccess = (login_method: string): void => trackEvent("login_success", { login_method });

export const trackLoginFailure = (login_fail_message: string): void =>
  trackEvent("login_failure", { login_fail_message });

export const trackReadMyProfile = (click_avatar_or_name: string): void =>
  trackOnScreen("read_my_profile", { click_avatar_or_name });

export const trackModifyPushNotificationSetting = (status: string, notification_overlay_name: string): void =>
  trackEvent("modify_push_notification_setting", { status, notification_overlay_name });

// ---- service and partners ----

export const trackContactUs = (contact_method: string): void =>
  trackEvent("contact_customer_service", { contact_method });

export const trackAcceptDisclaimer = (icon: string): void => trackEvent("accept_disclaimer", { icon });

export const trackMembershipCompletion = (): void => trackEvent("complete_goal_service_membership", {});

export const trackPartnerAndChatbot = (icon: string): void => trackOnScreen("click_partner_and_chatbot", { icon });

// ---- policies ----

export const trackDownloadDocuments = (product: string, document_name: string): void =>
  trackEvent("download_document", { product, document_name });

export const trackMyPolicies = (product: string, my_policy_icon: string, screen_path: string): void =>
  trackOnScreen("click_my_policy", { product, my_policy_icon }, screen_path);

export const trackSelectPolicy = (product: string, plan_name: string, icon: string): void =>
  trackOnScreen("select_policy", { product, plan_name, icon });

// ---- content ----

export const trackReadHealthNews = (article_category: string, article_id: string, article_name: string): void =>
  trackEvent("read_health_news", { article_category, article_id, article_name });

export function trackClickBanner(
  product: string,
  banner_action: string,
  banner_plan_name: string,
  banner_title: string,
  screenPath?: string | null,
  withoutOverlay = false,
): void {
  const below = withoutOverlay ? ScreenIdStack.getCurrentScreenIdWithoutOverlay() : undefined;
  trackOnScreen("click_banner", { product, banner_action, banner_plan_name, banner_title }, screenPath ?? below);
}

export function trackSpeechBubble(
  banner_title: string,
  banner_action: string,
  displayed_button_text: string | null = null,
  screenPath?: string,
): void {
  const params = { banner_title, banner_action, displayed_button_text };
  trackOnScreen("click_speech_bubble", params, screenPath || undefined);
}

export const trackPlayVideo = (video_play_method: string, video_name: string, screen_path: string): void =>
  trackOnScreen("play_benefit_coverage_video", { video_play_method, video_name }, screen_path);

export const trackWatchVideoProgress = (
  video_status: string,
  video_name: string,
  video_current_time: string | number,
  screen_path: string,
): void =>
  trackOnScreen("watch_benefit_coverage_video_progress", { video_status, video_name, video_current_time }, screen_path);

/** Reports that one of the insurer's web links has opened the app. */
export const trackDynamicLink = (
  app_install_status: string,
  open_type: string,
  campaign_name: string,
  campaign_source: string,
  campaign_medium: string,
): void =>
  trackOnScreen("dynamic_link_interactions", {
    app_install_status,
    open_type,
    campaign_name,
    campaign_source,
    campaign_medium,
  });
