import { pop } from "@/framework/navigation/navigationService";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";

export interface PromptProps extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
  /** Whoever opened the page closes it then. False when a link opened it. */
  isModal?: boolean;
}

/** What the pages share that explain a permission. Gives the function that closes the page after the answer. */
export function usePromptPage(props: PromptProps, putOff: () => void): () => void {
  const { componentId, isModal, mergeTopNavBarOptions } = props;
  useStatusBar(componentId, "dark");
  useNoTopBar(componentId, mergeTopNavBarOptions);

  // Whoever leaves with the back key doesn't want to be asked now, and what waits for the answer must go on.
  useBackKey(putOff, isModal === true);

  return () => {
    if (!isModal) pop(componentId);
  };
}
