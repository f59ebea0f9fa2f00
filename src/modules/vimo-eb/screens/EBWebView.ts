import { connect } from "react-redux";
import type { WebViewEvent } from "@/platform/WebView";
import { VimoWebViewScreen } from "@/src/modules/vimo-webview/container/VimoWebViewScreen";

/** The first button of a page that tells of a success also tells the app. */
const reportSuccess = `
  const button = document.querySelector("button");
  if (button) button.onclick = () => window.ReactNativeWebView.postMessage("success");
`;

/** Shows pages about a group policy. */
export class EBWebView extends VimoWebViewScreen {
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

const { mapStateToProps, mapDispatchToProps } = EBWebView;

export const EBWebViewScreen = connect(mapStateToProps, mapDispatchToProps)(EBWebView);
