import { useEffect } from "react";
import { dismissCustomOverlay } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { googleAnalytics } from "@/framework/system/stateActions";
import type { ModalProps } from "@/src/shared/messages/modals/showModal";
import { useBackKey } from "@/src/utils/useBackKey";

export interface OverlayProps extends ModalProps {
  /** An overlay's is the id under which it's registered. */
  componentId: string;
}

/** What each of the feature's overlays does from its first moment on. Gives the function that closes it. */
export function useModal({ componentId, texts: { journeyName = "" } }: OverlayProps): () => void {
  const close = () => dismissCustomOverlay(componentId);
  useBackKey(close);
  useEffect(() => {
    store.dispatch(googleAnalytics({ screen: journeyName }));
  }, [journeyName]);
  return close;
}
