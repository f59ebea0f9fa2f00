// Explains why the customer was refused. There is no way on from here, so back signs him out.
import type { Dispatch } from "@reduxjs/toolkit";
import { connect } from "react-redux";
import { signOut } from "@/net/auth/tokenActions";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

const SIGN_OUT_DELAY = 500;

interface Props extends ContainerProps {
  signOut(): void;
}

export class LoginFailureWebView extends VimoWebViewScreen<Props> {
  static override mapDispatchToProps = (dispatch: Dispatch) => ({
    ...VimoWebViewScreen.mapDispatchToProps(dispatch),
    signOut: () => dispatch(signOut()),
  });

  override handleBackPress(): boolean {
    // Any link can open the bare screen. Nobody was refused then.
    if (!this.props.webViewUrl) return super.handleBackPress();
    this.setState({ goingBack: true });
    if (this.state.canGoBack) this.webview?.goBack();
    // Whatever happens to the screen meanwhile.
    setTimeout(this.props.signOut, SIGN_OUT_DELAY);
    return true;
  }
}

const { mapStateToProps, mapDispatchToProps } = LoginFailureWebView;

export const LoginFailurePage = connect(mapStateToProps, mapDispatchToProps)(LoginFailureWebView);
