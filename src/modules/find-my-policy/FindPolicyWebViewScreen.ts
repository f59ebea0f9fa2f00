import { connect } from "react-redux";
import type { WebViewEvent } from "@/platform/WebView";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

/** The empty page is where the insurer's pages end when they have found a policy. */
class FindPolicyWebViewScreen extends VimoWebViewScreen {
  override onNavigationStateChange(event: WebViewEvent): void {
    super.onNavigationStateChange(event);
    if (event.url.includes("about:blank")) this.props.onPolicyFound();
  }
}

const { mapStateToProps, mapDispatchToProps } = FindPolicyWebViewScreen;

export const FindPolicyPage = connect(mapStateToProps, mapDispatchToProps)(FindPolicyWebViewScreen);
