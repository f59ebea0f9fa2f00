import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import type { WebViewProps } from "../webViewProps";

const surroundings = {
  statusBar: { visible: true, drawBehind: true },
  bottomTabs: { visible: false, drawBehind: true },
};

/** The top bar that the screen's link asks for. */
export function topBarOptions(props: WebViewProps, canGoBack: boolean) {
  // Only the value true counts.
  if (props.isHideTopbar === true) return { topBar: { visible: false }, ...surroundings };

  const back = { id: "backBtn", icon: getIcon({ name: { iosName: "chevron-back", androidName: "arrow-back-ios" } }) };
  const close = { id: "closeBtn", icon: getIcon({ name: "close" }) };
  const hasBack = !props.isHideTopbarBackButton && (canGoBack || !props.isAutoHideTopbarBackButton);
  const topBar = {
    title: { text: props.initialTopBarTitle },
    leftButtons: hasBack ? [back] : [],
    rightButtons: props.isHideTopbarCloseButton ? [] : [close],
    background: { visible: !props.isTopbarTransparent },
    drawBehind: Boolean(props.isTopbarTransparent),
  };
  return { topBar, ...surroundings };
}
