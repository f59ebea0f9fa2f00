import { useDispatch } from "react-redux";
import { dismissAllModals, pop } from "@/framework/navigation/navigationService";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { onCloseDisclaimer } from "@/src/shared/stepBonus/actions/consentActions";
import type { IntroModalConfig } from "@/src/shared/tracker/types";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";
import { ImageActionsModal } from "../components/ImageActionsModal";

interface Props extends TopBarProps {
  componentId: string;
  modalConfig?: IntroModalConfig;
  /** Undefined if a link has opened the screen by its name. */
  isModal?: boolean;
}

/**
 * Introduces the tracker or the step bonus to customers who haven't accepted its terms. The home screen's next pop-up
 * waits until it's closed.
 */
export function IntroModalScreen({ componentId, modalConfig, isModal, mergeTopNavBarOptions }: Props) {
  const dispatch = useDispatch();
  useStatusBar(componentId, "dark");
  useNoTopBar(componentId, mergeTopNavBarOptions);

  function closeIntroScreen() {
    dispatch(onCloseDisclaimer());
    if (isModal) dismissAllModals();
    else pop(componentId);
  }
  useBackKey(closeIntroScreen);
  return <ImageActionsModal {...modalConfig} onClose={closeIntroScreen} />;
}
