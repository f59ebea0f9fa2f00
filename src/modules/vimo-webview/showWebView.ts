import { navigate, showModal } from "@/framework/navigation/navigationService";
import type { WebViewProps } from "./webViewProps";

/** Shows a web page's screen the way its link asks for: its buttons leave it the same way. */
export function showWebView(
  componentId: string,
  screen: { screenId?: string } | null | undefined,
  props: WebViewProps & object,
): void {
  if (!screen?.screenId) throw new Error("The screen for this page isn't registered.");
  const { isModal, label } = props;
  if (!isModal) {
    navigate(componentId, screen, label, props);
    return;
  }
  // It covers everything, the tabs too.
  showModal(screen, { ...props, isHideBottomTabs: true, topBar: { visible: true, title: { text: label } } });
}
