import { backButton, closeButton } from "../bridge/topBarActions";
import type { WebViewProps } from "../webViewProps";

const surroundings = {
  statusBar: { visible: true, drawBehind: true },
  bottomTabs: { visible: false, drawBehind: true },
};

/** The top bar that the screen's link asks for. */
export function topBarOptions(props: WebViewProps, canGoBack: boolean) {
  // Only the value true counts.
  if (props.isHideTopbar === true) return { topBar: { visible: false }, ...surroundings };

  const hasBack = !props.isHideTopbarBackButton && (canGoBack || !props.isAutoHideTopbarBackButton);
  const topBar = {
    title: { text: props.initialTopBarTitle },
    leftButtons: hasBack ? [backButton()] : [],
    rightButtons: props.isHideTopbarCloseButton ? [] : [closeButton()],
    background: { visible: !props.isTopbarTransparent },
    drawBehind: Boolean(props.isTopbarTransparent),
  };
  return { topBar, ...surroundings };
}
