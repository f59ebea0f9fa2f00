import { navigate, showModal, type Target } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { browserAddress } from "@/net/linkOrigins";
import { type Origin, openUrl } from "@/platform/links/links";
import { clearCookies } from "@/platform/webView/webViews";
import type { WebViewProps } from "./webViewProps";

/** Earlier pages may have kept the customer signed in, and the app has been locked since. */
async function forgetCustomer(): Promise<void> {
  const state = store.getState();
  // The page opens in any case.
  if (getIsLogin(state) && !getIsUnlocked(state)) await clearCookies().catch(() => undefined);
}

/**
 * Shows a web page's screen the way its link asks for: its buttons leave it the same way. `origin` is the link's. A
 * page that isn't trusted opens in the phone's browser when its link came from outside.
 */
export async function showWebView(
  componentId: string,
  screen: Target,
  props: WebViewProps & object,
  origin: Origin | undefined,
): Promise<void> {
  if (!screen) throw new Error("The screen for this page isn't registered.");
  const address = browserAddress(props.webViewUrl, origin);
  if (address) return openUrl(address);
  await forgetCustomer();
  const { isModal, label } = props;
  if (!isModal) {
    navigate(componentId, screen, label, props);
    return;
  }
  // It covers everything, the tabs too.
  showModal(screen, { ...props, isHideBottomTabs: true, topBar: { visible: true, title: { text: label } } });
}
