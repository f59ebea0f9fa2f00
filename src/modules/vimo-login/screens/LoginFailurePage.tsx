// Explains why the customer was refused. There is no way on from here, so back signs him out.
import { connect } from "react-redux";
import { confirmSignOut } from "@/src/shared/identity/confirmSignOut";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

const SIGN_OUT_DELAY = 500;

export class LoginFailureWebView extends VimoWebViewScreen {
  override handleBackPress(): boolean {
    // Any link can open the bare screen. Nobody was refused then.
    if (!this.props.webViewUrl) return super.handleBackPress();
    this.setState({ goingBack: true });
    if (this.state.canGoBack) this.webview?.goBack();
    // Whatever happens to the screen meanwhile.
    setTimeout(confirmSignOut, SIGN_OUT_DELAY);
    return true;
  }
}

const { mapStateToProps, mapDispatchToProps } = LoginFailureWebView;

export const LoginFailurePage = connect(mapStateToProps, mapDispatchToProps)(LoginFailureWebView);
