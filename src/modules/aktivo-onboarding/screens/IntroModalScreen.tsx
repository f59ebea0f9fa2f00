import { useDispatch } from "react-redux";
import { dismissAllModals, pop } from "@/framework/navigation/navigationService";
import { onCloseDisclaimer } from "@/src/modules/vimo-vhis/actions/policyActions";
import { useBackKey } from "@/src/utils/useBackKey";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { ImageActionsModal } from "../components/ImageActionsModal";
import type { IntroModalConfig } from "../types";

interface Props {
  componentId: string;
  modalConfig?: IntroModalConfig;
  /** False when a link has opened the screen. */
  isModal?: boolean;
}

/** Introduces the tracker to who hasn't accepted its terms. The home screen's next pop-up waits until it's closed. */
export function IntroModalScreen({ componentId, modalConfig, isModal }: Props) {
  const dispatch = useDispatch();
  useStatusBar(componentId, "dark");

  function closeIntroScreen() {
    dispatch(onCloseDisclaimer());
    if (isModal) dismissAllModals();
    else pop(componentId);
  }
  useBackKey(closeIntroScreen);
  return <ImageActionsModal {...modalConfig} onClose={closeIntroScreen} />;
}
