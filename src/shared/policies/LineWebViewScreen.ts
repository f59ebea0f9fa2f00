import { deepLinkParse } from "@/framework/deepLinkParse";
import type { RootState } from "@/framework/state";
import { os } from "@/platform/device/os";
import { isWebViewAddress } from "@/platform/links/linkRules";
import type { LoadRequest } from "@/platform/webView/WebView";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { openLineDocument, type ReadReply } from "./lineDocuments";

interface Props extends ContainerProps {
  documentAPI: readonly string[];
}

/** Adds `documentAPI` to the props that web page screens read from the store. */
export const withDocuments = (getDocumentAPI: (state: RootState) => readonly string[]) => (state: RootState) => ({
  ...VimoWebViewScreen.mapStateToProps(state),
  documentAPI: getDocumentAPI(state),
});

/** Shows a line's pages. Links to the customer's documents open the phone's viewer, while the page stays. */
export abstract class LineWebViewScreen extends VimoWebViewScreen<Props> {
  protected abstract readonly readReply: ReadReply;
  protected readonly loggedBy?: string;

  /** Returns true if it has opened the link itself. The page then doesn't load it. */
  protected abstract takesOver(request: LoadRequest): boolean;

  /**
   * Returns the entry of `documentAPI` that the link contains. Only for the insurer's hosts, since the download sends
   * the customer's token.
   */
  #markOf(url: string): string | undefined {
    const { pathname } = deepLinkParse(url);
    const mark = this.props.documentAPI.find((part) => part !== "" && pathname.includes(part));
    return this.isVimoDomain(url) ? mark : undefined;
  }

  override onShouldStartLoadWithRequest(request: LoadRequest, isDownload = false): boolean {
    const { url } = request;
    const mark = this.#markOf(url);
    if (mark) {
      const { readReply: read, loggedBy } = this;
      this.showDocument(url, (viewer) => openLineDocument(url, { mark, read, loggedBy, ...viewer }));
      return false;
    }
    if (this.takesOver(request)) return false;
    // iOS: the page loads every link that a web view can show, apart from downloads.
    if (os() === "ios" && !isDownload && isWebViewAddress(url)) return true;
    return super.onShouldStartLoadWithRequest(request, isDownload);
  }
}
