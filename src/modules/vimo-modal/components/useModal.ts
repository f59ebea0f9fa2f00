import { useEffect } from "react";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { reportScreenView } from "@/framework/system/stateActions";
import type { ModalProps } from "@/src/shared/messages/modals/showModal";
import { useBackKey } from "@/src/utils/useBackKey";

export interface OverlayProps extends ModalProps {
  /** The id under which the overlay is registered. */
  componentId: string;
}

/**
 * Reports the overlay to analytics. Closes it at a press on Android's back button, or at VoiceOver's gesture for going
 * back. Returns the function that closes it.
 */
export function useModal({ componentId, texts: { journeyName = "" } }: OverlayProps): () => void {
  const close = () => dismissCustomOverlay(componentId);
  useBackKey(close);
  useEffect(() => {
    store.dispatch(reportScreenView({ screen: journeyName }));
  }, [journeyName]);
  return close;
}
