import { connect } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { LoadRequest } from "@/platform/webView/WebView";
import { LineWebViewScreen, withDocuments } from "@/src/shared/policies/LineWebViewScreen";
import { getDocumentAPI } from "@/src/shared/policies/life/selectors";
import { readAttachment } from "./readAttachment";

export class LifeWebViewScreen extends LineWebViewScreen {
  static override mapStateToProps = withDocuments(getDocumentAPI);

  protected override readReply = readAttachment;

  /** Opens PDFs in the phone's viewer. On iOS, the page would otherwise load them itself. */
  protected override takesOver({ url, title }: LoadRequest): boolean {
    const isDocument = this.isPDF(deepLinkParse(url));
    if (isDocument) this.openPDF(url, title);
    return isDocument;
  }
}

const { mapStateToProps, mapDispatchToProps } = LifeWebViewScreen;

export const LifeWebView = connect(mapStateToProps, mapDispatchToProps)(LifeWebViewScreen);
