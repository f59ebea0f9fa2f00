import type { TopBarButton, TopBarState } from "@/framework/wrappers/topBarOptions";
import { backButton, closeButton } from "../bridge/topBarActions";
import type { WebViewProps } from "../webViewProps";

const surroundings = {
  statusBar: { visible: true, drawBehind: true },
  bottomTabs: { visible: false, drawBehind: true },
};

export const leftButtons = (props: WebViewProps, canGoBack: boolean): readonly TopBarButton[] =>
  !props.isHideTopbarBackButton && (canGoBack || !props.isAutoHideTopbarBackButton) ? [backButton()] : [];

/** Returns the top bar options that the link asks for. */
export function topBarOptions(props: WebViewProps, left: readonly TopBarButton[]) {
  // Other truthy values don't hide the bar.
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

/**
 * Returns true if the top bar has a button that leads back. The skip button doesn't: it only posts a message to the
 * page.
 */
export const hasWayBack = (bar: TopBarState | undefined): boolean =>
  Boolean(
    bar?.visible && !bar.safeAreaOnly && [...bar.leftButtons, ...bar.rightButtons].some(({ id }) => id !== "skipBtn"),
  );
