// Shows the step bonus's rules and summaries. Their documents open in the phone's viewer, and the page stays open.
import { connect } from "react-redux";
import { emptyList } from "@/framework/empty";
import type { RootState } from "@/framework/state";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { isGenericDocuments } from "@/net/webAddress";
import { os } from "@/platform/device/os";
import { isWebViewAddress } from "@/platform/links/linkRules";
import type { LoadRequest } from "@/platform/webView/WebView";
import { openPageDocument } from "@/src/shared/webPages/container/pageDocument";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";

interface Props extends ContainerProps {
  /** Only these hosts get the customer's token when a document is loaded. */
  documentHosts: readonly string[];
}

class RulesWebViewScreen extends VimoWebViewScreen<Props> {
  override onShouldStartLoadWithRequest(request: LoadRequest, isDownload = false): boolean {
    const { url } = request;
    const { documentHosts: hosts } = this.props;
    if (isGenericDocuments(url) && isTrustedAddress(url, hosts, { exact: true })) {
      this.showDocument(url, (viewer) => openPageDocument(url, { encoded: [], hosts, ...viewer }));
      return false;
    }
    // iOS: all other web addresses open in this page, and not in a new screen or another app.
    if (os() === "ios" && !isDownload && isWebViewAddress(url)) return true;
    return super.onShouldStartLoadWithRequest(request, isDownload);
  }
}

const { mapStateToProps, mapDispatchToProps } = RulesWebViewScreen;

export const RulesWebView = connect(
  (state: RootState) => ({
    ...mapStateToProps(state),
    documentHosts: state["vimo-vhis"]?.config?.trustedHosts ?? emptyList,
  }),
  mapDispatchToProps,
)(RulesWebViewScreen);
