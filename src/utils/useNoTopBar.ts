import { useLayoutEffect } from "react";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";

/**
 * Hides the top bar, for pages that fill the screen. Modals open without it, but a link pushes the page with a top bar.
 */
export function useNoTopBar(componentId: string, mergeTopNavBarOptions: TopBarProps["mergeTopNavBarOptions"]): void {
  // Runs before the page is painted, so that the customer doesn't see the bar disappear.
  useLayoutEffect(
    () => mergeTopNavBarOptions(componentId, { topBar: { visible: false } }),
    [componentId, mergeTopNavBarOptions],
  );
}
