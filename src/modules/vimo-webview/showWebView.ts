import { navigate, showModal } from "@/framework/navigation/navigationService";
import { store } from "@/framework/store/storeIndex";
import { getIsLogin } from "@/net/auth/authSelectors";
import { clearCookies } from "@/platform/cookies";
import { getCustomersState } from "./selectors";
import type { WebViewProps } from "./webViewProps";

/** Earlier pages may have kept the customer signed in, and the app has been locked since. */
async function forgetCustomer({ isAdmitted }: WebViewProps): Promise<void> {
  const state = store.getState();
  const isHidden = getIsLogin(state) && !getIsLogin(getCustomersState(state, isAdmitted));
  // The page opens in any case.
  if (isHidden) await clearCookies().catch(() => undefined);
}

/** Shows a web page's screen the way its link asks for: its buttons leave it the same way. */
export async function showWebView(
  componentId: string,
  screen: { screenId?: string } | null | undefined,
  props: WebViewProps & object,
): Promise<void> {
  if (!screen?.screenId) throw new Error("The screen for this page isn't registered.");
  await forgetCustomer(props);
  const { isModal, label } = props;
  if (!isModal) {
    navigate(componentId, screen, label, props);
    return;
  }
  // It covers everything, the tabs too.
  showModal(screen, { ...props, isHideBottomTabs: true, topBar: { visible: true, title: { text: label } } });
}
