// Shows the feature's overlays. Most features ask for one by its link; who has something to do on a press calls this.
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

/** What the overlays get. Only `texts` comes from a link. */
export interface ModalProps {
  texts: ModalTexts;
  /** Who made the link. What the buttons open is his, too. */
  origin: Origin;
  blueButtonClicked?: OnPress;
  whiteButtonClicked?: OnPress;
  grayAreaClicked?: OnPress;
}

/** The overlays, and whether the customer could close one with these texts. */
const hasWayOut = new Map<string, (texts: ModalTexts) => boolean>([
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

/** One that shows makes way for the next of its kind. Nobody can answer it any more, and others wait behind it. */
function endReplaced(id: string, journeyName: string | undefined): void {
  const replaced = currentTree().overlays.find((overlay) => overlay.id === id)?.passProps as ModalProps | undefined;
  const name = replaced?.texts.journeyName;
  if (name && name !== journeyName) homePagePopUpRegistry.setJourneyEnded(name);
}

/** False when the query names no overlay of this feature, or one that the customer couldn't leave. */
export function showModal(query: DeepLinkParts["query"], { origin, ...presses }: Omit<ModalProps, "texts">): boolean {
  const texts = modalTexts(query);
  const id = `${texts.moduleName}/${texts.screenName}`;
  if (!hasWayOut.get(id)?.(texts)) return false;
  endReplaced(id, texts.journeyName);
  showCustomOverlay(id, { texts, origin, ...presses } satisfies ModalProps);
  return true;
}
