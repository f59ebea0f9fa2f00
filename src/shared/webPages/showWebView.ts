import { navigate, showModal, type Target } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import { getIsLogin } from "@/net/auth/authSelectors";
import { browserAddress } from "@/net/linkOrigins";
import { type Origin, openUrl } from "@/platform/links/links";
import { clearCookies } from "@/platform/webView/allWebViews";
import type { WebViewProps } from "./webViewProps";

/** Deletes all cookies while the app is locked. The customer could still be signed in on a website. */
async function forgetCustomer(): Promise<void> {
  const state = store.getState();
  // If that fails, the page opens anyway.
  if (getIsLogin(state) && !getIsUnlocked(state)) await clearCookies().catch(() => undefined);
}

/**
 * Opens a web page on this screen, as a modal if its link says so. `origin` says where the link came from. If that was
 * outside the app, and the page isn't trusted, it opens in the phone's browser instead.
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
  // A modal covers the tabs, too.
  showModal(screen, { ...props, isHideBottomTabs: true, topBar: { visible: true, title: { text: label } } });
}
