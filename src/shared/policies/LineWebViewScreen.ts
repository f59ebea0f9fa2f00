import { deepLinkParse } from "@/framework/deepLinkParse";
import type { RootState } from "@/framework/state";
import { os } from "@/platform/device/os";
import { isForPage } from "@/platform/links/linkRules";
import type { LoadRequest } from "@/platform/webView/WebView";
import type { ContainerProps } from "@/src/shared/webPages/container/types";
import { VimoWebViewScreen } from "@/src/shared/webPages/container/VimoWebViewScreen";
import { openLineDocument, type ReadReply } from "./lineDocuments";

interface Props extends ContainerProps {
  documentAPI: readonly string[];
}

/** What a line adds to the store's part of the properties. */
export const withDocuments = (getDocumentAPI: (state: RootState) => readonly string[]) => (state: RootState) => ({
  ...VimoWebViewScreen.mapStateToProps(state),
  documentAPI: getDocumentAPI(state),
});

/** Shows a line's pages. Their links to the customer's documents open the phone's viewer, and the page stays. */
export abstract class LineWebViewScreen extends VimoWebViewScreen<Props> {
  protected abstract readonly readReply: ReadReply;
  protected readonly loggedBy?: string;

  /** Whether the line deals with the link itself, in place of the page. */
  protected abstract takesOver(request: LoadRequest): boolean;

  /** The host counts, too: the customer's token goes there. */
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
    // iOS leaves to the page whatever a page can show.
    if (os() === "ios" && !isDownload && isForPage(url)) return true;
    return super.onShouldStartLoadWithRequest(request, isDownload);
  }
}
