import { pop } from "@/framework/navigation/navigationService";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";
import { useBackKey } from "@/src/utils/useBackKey";
import { useNoTopBar } from "@/src/utils/useNoTopBar";
import { useStatusBar } from "@/src/utils/useStatusBar";

export interface PromptProps extends Pick<TopBarProps, "mergeTopNavBarOptions"> {
  componentId: string;
  /** True if the caller closes the page after the answer. False if a link has opened it. */
  isModal?: boolean;
}

/** Shared by the pages that explain a permission. Returns the function that closes the page after the answer. */
export function usePromptPage(props: PromptProps, postpone: () => void): () => void {
  const { componentId, isModal, mergeTopNavBarOptions } = props;
  useStatusBar(componentId, "dark");
  useNoTopBar(componentId, mergeTopNavBarOptions);

  // The back key postpones the question, so that a caller who waits for the answer can continue.
  useBackKey(postpone, isModal === true);

  return () => {
    if (!isModal) pop(componentId);
  };
}
