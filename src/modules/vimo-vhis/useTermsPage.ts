import { dismiss, pop } from "@/framework/navigation/navigationService";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";

export interface TermsPageProps extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
  /** Undefined if a link has opened the screen by its name, which pushes it onto the stack. */
  isModal?: boolean;
}

/** Makes a page fill the screen. Returns the handler for its close button, which the back button calls, too. */
export function useTermsPage(
  props: TermsPageProps,
  onClose?: () => void,
  statusBar: "light" | "dark" = "light",
  closeModal: (componentId: string) => Promise<void> = dismiss,
): () => void {
  const { componentId, isModal, mergeTopNavBarOptions } = props;
  const close = () => {
    onClose?.();
    (isModal ? closeModal : pop)(componentId);
  };
  useNoTopBar(componentId, mergeTopNavBarOptions);
  useStatusBar(componentId, statusBar);
  useBackKey(close);
  return close;
}
