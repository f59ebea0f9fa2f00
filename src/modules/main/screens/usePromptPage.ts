import { dismiss, pop } from "@/framework/navigation/navigationService";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";

export interface PromptProps extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
  /** Otherwise whoever opened the page closes it. */
  dismissSelfWhenCompleted?: boolean;
  /** False when a link opened the page. */
  isModal?: boolean;
}

/** What the pages share that explain a permission. Gives the function that closes the page after the answer. */
export function usePromptPage(props: PromptProps): () => void {
  const { componentId, dismissSelfWhenCompleted, isModal, mergeTopNavBarOptions } = props;
  useStatusBar(componentId, "dark");
  useNoTopBar(componentId, mergeTopNavBarOptions);
  return () => {
    if (!isModal) pop(componentId);
    else if (dismissSelfWhenCompleted) dismiss(componentId);
  };
}
