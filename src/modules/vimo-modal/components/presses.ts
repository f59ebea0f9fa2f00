// What happens on a press in one of the overlays.
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { homePagePopUpRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { type Origin, openUrl } from "@/platform/links/links";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";
import { isSet, type ModalTexts } from "@/src/shared/messages/modals/modalTexts";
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

/** The link may have any scheme, or none, and leads into the app. With its journey's name, the target can end that. */
export function openModalLink(link: string, origin: Origin, more?: { journeyName: string }): void {
  const { host, pathname, query } = deepLinkParse(link);
  const address = (host + pathname).replace(/^\//, "");
  if (!address) return;
  const language = getLanguage(store.getState());
  openUrl(deepLinkFormat({ host: address, query: { ...query, ...more } }, language), origin);
}

/** Links can name any action, and only those of configured pop-ups are sent. */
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
  /** Of the feature that shows the overlay. */
  onPress?: ModalProps["blueButtonClicked"];
  /** Whether the button's link learns the name of the journey. */
  handsOnJourney?: boolean;
}

export function pressButton({ texts, origin, button, onPress, handsOnJourney }: Press): void {
  const { journeyName = "" } = texts;
  triggerCtaBtnGaEvent(journeyName, button.text);
  onPress?.(texts);
  if (button.deeplink) openModalLink(button.deeplink, origin, handsOnJourney ? { journeyName } : undefined);
  if (button.action && isConfigured(button.action)) store.dispatch({ type: button.action, payload: texts });
  if (button.isCallJourneyEnd) endJourney(texts);
}

export function pressGrayArea(texts: ModalTexts, close: () => void): void {
  if (isSet(texts.isGrayAreaCallJourneyEnd)) endJourney(texts);
  if (isSet(texts.isGrayAreaClose)) close();
}
