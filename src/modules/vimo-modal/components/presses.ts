// Handles presses on the overlays' buttons, and on the gray area around them.
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { type Origin, openUrl } from "@/platform/links/links";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";
import { isTrue, type ModalTexts } from "@/src/shared/messages/modals/modalTexts";
import type { ModalProps } from "@/src/shared/messages/modals/showModal";
import type { MessageButton } from "../messageContent";
import { getModals } from "../selectors";

function triggerCtaBtnGaEvent(journeyName: string, text: string): void {
  const payload = {
    event: "navigationOverlayClicked",
    eventCategory: "navigation overlay",
    eventAction: "click",
    eventLabel: `${journeyName} - ${text}`,
  };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackClickCtaButton(text);
}

/**
 * Opens a link inside the app, whatever its scheme is. With `journeyName`, the link's target can end the pop-up's turn,
 * so that the home screen's next pop-up opens.
 */
export function openModalLink(link: string, origin: Origin, more?: { journeyName: string }): void {
  const { host, pathname, query } = deepLinkParse(link);
  const address = (host + pathname).replace(/^\//, "");
  if (!address) return;
  const language = getLanguage(store.getState());
  openUrl(deepLinkFormat({ host: address, query: { ...query, ...more } }, language), origin);
}

/**
 * Returns true if a configured pop-up has this action. Links can name any action, but the app only dispatches
 * configured ones.
 */
function isConfigured(action: string): boolean {
  return Object.values(getModals(store.getState())).some((template) => {
    const { blueButtonAction, whiteButtonAction, topRightButtonAction }: Record<string, unknown> =
      template?.query ?? {};
    return [blueButtonAction, whiteButtonAction, topRightButtonAction].includes(action);
  });
}

const endJourney = ({ journeyName }: ModalTexts): void => {
  if (journeyName) homePagePopUpRegistry.setJourneyEnded(journeyName);
};

interface Press extends Pick<ModalProps, "texts" | "origin"> {
  button: MessageButton;
  /** The callback of the feature that shows the overlay. */
  onPress?: ModalProps["blueButtonClicked"];
  /** True if the pop-up's `journeyName` is added to the button's link. */
  addsJourneyName?: boolean;
}

export function pressButton({ texts, origin, button, onPress, addsJourneyName }: Press): void {
  const { journeyName = "" } = texts;
  triggerCtaBtnGaEvent(journeyName, button.text);
  onPress?.(texts);
  if (button.deeplink) openModalLink(button.deeplink, origin, addsJourneyName ? { journeyName } : undefined);
  if (button.action && isConfigured(button.action)) store.dispatch({ type: button.action, payload: texts });
  if (button.isCallJourneyEnd) endJourney(texts);
}

export function pressGrayArea(texts: ModalTexts, close: () => void): void {
  if (isTrue(texts.isGrayAreaCallJourneyEnd)) endJourney(texts);
  if (isTrue(texts.isGrayAreaClose)) close();
}
