// What features report of the customer. Arguments bear the names under which analytics knows them.
import { createAction } from "@reduxjs/toolkit";
import { FIREBASE_ANALYTICS_EVENT } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import { store } from "@/framework/store/storeIndex";
import { getPreviousScreen } from "../selectors";

type Parameters = Readonly<Record<string, string | number | null | undefined>>;

export const firebaseAnalyticsEvent = createAction<{ event: string; params: Parameters }>(FIREBASE_ANALYTICS_EVENT);

/** An event that belongs to a screen: the current one, unless told otherwise. */
function trackOnScreen(event: string, params: Parameters, screen_path = ScreenIdStack.getCurrentScreenId()): void {
  store.dispatch(firebaseAnalyticsEvent({ event, params: { ...params, screen_path } }));
}

export const trackClickCtaButton = (displayed_button_text: string): void =>
  trackOnScreen("click_cta_button", { displayed_button_text });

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

export const trackPartnerAndChatbot = (icon: string): void => trackOnScreen("click_partner_and_chatbot", { icon });

export function trackSpeechBubble(
  banner_title: string,
  banner_action: string,
  displayed_button_text: string | null = null,
  screenPath?: string,
): void {
  const params = { banner_title, banner_action, displayed_button_text };
  trackOnScreen("click_speech_bubble", params, screenPath || undefined);
}

/** The app was opened by one of the insurer's web links. */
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

/** Where the last tracked press happened. */
export const getPreviousScreeName = async (): Promise<string> => getPreviousScreen(store.getState()).screenId ?? "";
