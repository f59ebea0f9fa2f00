import { useLayoutEffect } from "react";
import type { TopBarProps } from "@/framework/wrappers/topBarOptions";

/** For pages that fill the screen. Only modals open without the app's bar; a link pushes them with one. */
export function useNoTopBar(componentId: string, mergeTopNavBarOptions: TopBarProps["mergeTopNavBarOptions"]): void {
  // Before the page is painted: the bar must not be seen to go.
  useLayoutEffect(
    () => mergeTopNavBarOptions(componentId, { topBar: { visible: false } }),
    [componentId, mergeTopNavBarOptions],
  );
}
