import { dismiss, pop } from "@/framework/navigation/navigationService";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";

export interface TermsPageProps extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
  /** Links that name the screen push it. */
  isModal?: boolean;
}

/** A page that fills the screen. Gives what its Close does, and Android's back key with it. */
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
