// A partner's web page with sounds. The app plays them, so that they continue when the customer goes back.
import { connect } from "react-redux";
import type { PageMessage } from "@/platform/webView/WebView";
import { parse } from "@/src/shared/webPages/bridge/pageRequest";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { AudioRemote } from "./AudioRemote";

class AudioWebView extends VimoWebViewScreen {
  readonly remote = new AudioRemote((message) => this.postMessage(JSON.stringify(message)));

  override componentDidMount(): void {
    super.componentDidMount();
    this.remote.begin();
  }

  override componentWillUnmount(): void {
    this.remote.end();
    super.componentWillUnmount();
  }

  override handleClosePress(): void {
    this.remote.cleanUp();
    super.handleClosePress();
  }

  override handleVimoJsMessage(event: PageMessage): boolean {
    const isKnown = super.handleVimoJsMessage(event);
    this.remote.handle(parse(event.data));
    return isKnown;
  }
}

const { mapStateToProps, mapDispatchToProps } = AudioWebView;

export const AudioPage = connect(mapStateToProps, mapDispatchToProps)(AudioWebView);
