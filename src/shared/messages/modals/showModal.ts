// Shows the overlays of the `vimo-modal` feature. Most features open them with a link. Call `showModal` if a press has
// to run your own code.
import type { DeepLinkParts } from "@/framework/deepLinkParse";
import { showCustomOverlay } from "@/framework/navigation/navigationService";
import { homePagePopUpRegistry } from "@/framework/registries";
import type { Origin } from "@/platform/links/links";
import { currentTree } from "@/platform/navigation/navigation";
import { isClosable } from "@/src/utils/overlayLinks";
import { type ModalTexts, modalTexts } from "./modalTexts";
import { ACTION_MODAL, FULL_SCREEN_MODAL, overlayId, TRACKER_SETUP_MODAL } from "./overlays";
import { readTrackerSetup } from "./trackerSetup";

type OnPress = (texts: ModalTexts) => void;

/** The props of the overlays. Only `texts` comes from a link. */
export interface ModalProps {
  texts: ModalTexts;
  /** The link's origin. The links that the buttons open get the same one. */
  origin: Origin;
  blueButtonClicked?: OnPress;
  whiteButtonClicked?: OnPress;
  grayAreaClicked?: OnPress;
}

/** For each overlay: returns true if the customer can close it with these texts. */
const canClose = new Map<string, (texts: ModalTexts) => boolean>([
  [
    overlayId(ACTION_MODAL),
    ({ blueButtonText, whiteButtonText, isGrayAreaClose }) =>
      isClosable({ closingButtons: [blueButtonText, whiteButtonText], isGrayAreaClose }),
  ],
  [
    overlayId(FULL_SCREEN_MODAL),
    ({ blueButtonText, whiteButtonText, topRightButtonText }) =>
      isClosable({ closingButtons: [blueButtonText, whiteButtonText, topRightButtonText] }),
  ],
  [
    overlayId(TRACKER_SETUP_MODAL),
    ({ config, isGrayAreaClose }) => {
      const setup = readTrackerSetup(config);
      return (
        !!setup && isClosable({ closingButtons: setup.buttons.map((button) => button.closeModal), isGrayAreaClose })
      );
    },
  ],
]);

/**
 * A new overlay replaces an open one with the same id. If the old one belonged to another pop-up journey, this ends
 * that journey, since other pop-ups wait for its end.
 */
function endReplacedJourney(id: string, journeyName: string | undefined): void {
  const replaced = currentTree().overlays.find((overlay) => overlay.id === id)?.passProps as ModalProps | undefined;
  const name = replaced?.texts.journeyName;
  if (name && name !== journeyName) homePagePopUpRegistry.setJourneyEnded(name);
}

/** Returns false if the query names none of these overlays, or if the customer couldn't close it. */
export function showModal(query: DeepLinkParts["query"], { origin, ...presses }: Omit<ModalProps, "texts">): boolean {
  const texts = modalTexts(query);
  const id = `${texts.moduleName}/${texts.screenName}`;
  if (!canClose.get(id)?.(texts)) return false;
  endReplacedJourney(id, texts.journeyName);
  showCustomOverlay(id, { texts, origin, ...presses } satisfies ModalProps);
  return true;
}
