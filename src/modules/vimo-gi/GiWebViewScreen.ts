/*
 * Shows general-insurance web pages by adapting the shared `LineWebViewScreen`: it supplies the
 * selector for the document address, the reader of replies and the name for the log. It also
 * decides which links leave the page for the browser.
 */
import { connect } from "react-redux";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { isWebViewAddress } from "@/platform/links/linkRules";
import type { LoadRequest } from "@/platform/webView/WebView";
import { getDocumentAPI } from "@/src/shared/policies/gi/selectors";
import { LineWebViewScreen, withDocuments } from "@/src/shared/policies/LineWebViewScreen";
import { openIfPossible } from "@/src/utils/openIfPossible";
import { readDocumentRecord } from "./readDocumentRecord";

export class GiWebViewScreen extends LineWebViewScreen {
  static override mapStateToProps = withDocuments(getDocumentAPI);

  protected override readReply = readDocumentRecord;
  protected override readonly loggedBy = "vimo-gi";

  /** Opens links with "target=blank" in the browser. On iOS, the page would otherwise load them itself. */
  protected override takesOver({ url }: LoadRequest): boolean {
    // The address is checked first, so only web addresses are parsed for their query.
    const isForBrowser = isWebViewAddress(url) && deepLinkParse(url).query.target === "blank";
    if (isForBrowser) openIfPossible(url, "foreign");
    return isForBrowser;
  }
}

/**
 * Taken from this class, so the connected component uses the `mapStateToProps` overridden above.
 */
const { mapStateToProps, mapDispatchToProps } = GiWebViewScreen;

export const GiWebView = connect(mapStateToProps, mapDispatchToProps)(GiWebViewScreen);
