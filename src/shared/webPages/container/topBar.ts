import type { TopBarButton, TopBarState } from "@/framework/wrappers/topBarOptions";
import { backButton, closeButton } from "../bridge/topBarActions";
import type { WebViewProps } from "../webViewProps";

const surroundings = {
  statusBar: { visible: true, drawBehind: true },
  bottomTabs: { visible: false, drawBehind: true },
};

export const leftButtons = (props: WebViewProps, canGoBack: boolean): readonly TopBarButton[] =>
  !props.isHideTopbarBackButton && (canGoBack || !props.isAutoHideTopbarBackButton) ? [backButton()] : [];

/** The top bar that the screen's link asks for. */
export function topBarOptions(props: WebViewProps, left: readonly TopBarButton[]) {
  // Only the value true counts.
  if (props.isHideTopbar === true) return { topBar: { visible: false }, ...surroundings };

  const topBar = {
    title: { text: props.initialTopBarTitle },
    leftButtons: left,
    rightButtons: props.isHideTopbarCloseButton ? [] : [closeButton()],
    background: { visible: !props.isTopbarTransparent },
    drawBehind: Boolean(props.isTopbarTransparent),
  };
  return { topBar, ...surroundings };
}

/** Whether the bar itself leads back, whoever has changed it. A button to skip something is the page's own. */
export const hasWayBack = (bar: TopBarState | undefined): boolean =>
  Boolean(
    bar?.visible && !bar.safeAreaOnly && [...bar.leftButtons, ...bar.rightButtons].some(({ id }) => id !== "skipBtn"),
  );
