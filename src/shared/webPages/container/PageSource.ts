import type { WebSource } from "@/platform/webView/WebView";
import { pageAddress } from "./pageAddress";
import type { ContainerProps } from "./types";

function sourceOf(address: string, props: ContainerProps): WebSource | undefined {
  const { httpMethod: method = "GET", requestBody: body, headers, ga4ClientId } = props;
  const uri = pageAddress(address, props, ga4ClientId);
  return uri === undefined ? undefined : { uri, method, body, headers };
}

/** What the web view loads. It's worked out once for each load: what it depends on may change while somebody reads. */
export class PageSource {
  private url?: string;
  private source?: WebSource;

  constructor(private readonly completeAddress: (address: string) => string) {}

  /** Nothing when there is no web address. */
  get(url: string | undefined, props: ContainerProps): WebSource | undefined {
    if (url !== this.url) {
      this.url = url;
      this.source = sourceOf(this.completeAddress(url ?? ""), props);
    }
    return this.source;
  }

  /** Before this page loads again. True: it got another address, and loads by that. */
  renew(pageUrl: string, props: ContainerProps): boolean {
    const fresh = sourceOf(this.completeAddress(this.url ?? ""), props);
    if (pageUrl !== this.source?.uri || fresh?.uri === pageUrl) return false;
    this.source = fresh;
    return true;
  }
}
