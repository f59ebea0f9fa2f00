// A web page that ends on a success page. The first button there also posts "success" to the app.
import { connect } from "react-redux";
import type { WebViewEvent } from "@/platform/webView/WebView";
import { VimoWebViewScreen } from "./VimoWebViewScreen";

const reportSuccess = `
  const button = document.querySelector("button");
  if (button) button.onclick = () => window.ReactNativeWebView.postMessage("success");
`;

export class SuccessWebView extends VimoWebViewScreen {
  currentUrl = "";

  override onNavigationStateChange(event: WebViewEvent): void {
    super.onNavigationStateChange(event);
    this.currentUrl = event.url;
  }

  getCurrentUrl(): string {
    return this.currentUrl || this.props.webViewUrl || "";
  }

  override injectOnLoadEndJavascript(): void {
    super.injectOnLoadEndJavascript();
    if (this.getCurrentUrl().includes("/success")) this.runScript(`{${reportSuccess}}`);
  }
}

const { mapStateToProps, mapDispatchToProps } = SuccessWebView;

export const SuccessWebViewScreen = connect(mapStateToProps, mapDispatchToProps)(SuccessWebView);
