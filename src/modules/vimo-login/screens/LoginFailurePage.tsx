// Explains why the customer was refused. There is nothing else to open from here, so the back button signs them out.
import { connect } from "react-redux";
import { confirmSignOut } from "@/src/shared/identity/confirmSignOut";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

const SIGN_OUT_DELAY_MS = 500;

export class LoginFailureWebView extends VimoWebViewScreen {
  override handleBackPress(): boolean {
    // Without an address, a link has opened this screen by its name, and the customer wasn't refused.
    if (!this.props.webViewUrl) return super.handleBackPress();
    this.setState({ goingBack: true });
    if (this.state.canGoBack) this.webview?.goBack();
    // Don't cancel this when the screen closes: the sign-out, or the question before it, must come in any case.
    setTimeout(confirmSignOut, SIGN_OUT_DELAY_MS);
    return true;
  }
}

const { mapStateToProps, mapDispatchToProps } = LoginFailureWebView;

export const LoginFailurePage = connect(mapStateToProps, mapDispatchToProps)(LoginFailureWebView);
