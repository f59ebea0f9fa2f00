import { connect } from "react-redux";
import { FETCH_USER_CONFIG_FROM_SERVER_REQUEST } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { getIsUnlocked } from "@/framework/system/systemSelectors";
import type { WebViewEvent } from "@/platform/webView/WebView";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

/** Shows the insurer's page that looks for a policy. The page goes to "about:blank" once it has found one. */
class FindPolicyWebViewScreen extends VimoWebViewScreen {
  private hasEnded = false;

  /**
   * Fetches the customer's configuration if they leave before the page has gone to "about:blank": it may have found a
   * policy already.
   */
  override componentDidDisappear(): void {
    super.componentDidDisappear();
    if (this.hasEnded || !getIsUnlocked(store.getState())) return;
    store.dispatch({ type: FETCH_USER_CONFIG_FROM_SERVER_REQUEST });
  }

  override onNavigationStateChange(event: WebViewEvent): void {
    super.onNavigationStateChange(event);
    const hadEnded = this.hasEnded;
    this.hasEnded = event.url.includes("about:blank");
    if (this.hasEnded && !hadEnded) this.props.onPolicyFound();
  }
}

const { mapStateToProps, mapDispatchToProps } = FindPolicyWebViewScreen;

export const FindPolicyPage = connect(mapStateToProps, mapDispatchToProps)(FindPolicyWebViewScreen);
