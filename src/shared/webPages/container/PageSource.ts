import type { WebSource } from "@/platform/webView/WebView";
import { pageAddress } from "./pageAddress";
import type { ContainerProps } from "./types";

function sourceOf(address: string, props: ContainerProps): WebSource | undefined {
  const { httpMethod: method = "GET", requestBody: body, headers, ga4ClientId } = props;
  const uri = pageAddress(address, props, ga4ClientId);
  return uri === undefined ? undefined : { uri, method, body, headers };
}

/**
 * Computes the web view's source once for each address. A later change of the props must not reload the page while the
 * customer reads it.
 */
export class PageSource {
  private url?: string;
  private source?: WebSource;

  constructor(private readonly completeAddress: (address: string) => string) {}

  /** Returns undefined if there is no web address. */
  get(url: string | undefined, props: ContainerProps): WebSource | undefined {
    if (url !== this.url) {
      this.url = url;
      this.source = sourceOf(this.completeAddress(url ?? ""), props);
    }
    return this.source;
  }

  /**
   * Call it before a reload. Returns true if the page's address would be a different one by now: the web view then
   * loads the new one by itself, without `reload`. Returns false if the customer has moved on to another page.
   */
  renew(pageUrl: string, props: ContainerProps): boolean {
    const fresh = sourceOf(this.completeAddress(this.url ?? ""), props);
    if (pageUrl !== this.source?.uri || fresh?.uri === pageUrl) return false;
    this.source = fresh;
    return true;
  }
}
