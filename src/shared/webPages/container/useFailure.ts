import { useState } from "react";
import type { WebViewEvent, WebViewProps } from "@/platform/webView/WebView";

type Handler = WebViewProps["onError"];

/**
 * `hasFailed` is true if the page couldn't load, is an error page, or has lost its process. Pass the `watched` events
 * to the web view.
 */
export function useFailure(events: Partial<WebViewProps>) {
  const [failedUrl, setFailedUrl] = useState<string>();

  const failing = (handler: Handler) => (event: WebViewEvent) => {
    setFailedUrl(event.url);
    handler?.(event);
  };
  const watched: Partial<WebViewProps> = {
    ...events,
    onLoadStart(event) {
      setFailedUrl(undefined);
      events.onLoadStart?.(event);
    },
    onLoad(event) {
      // Going back from a failed page may not fire `onLoadStart`.
      setFailedUrl((failed) => (failed === event.url ? failed : undefined));
      events.onLoad?.(event);
    },
    onError: failing(events.onError),
    onHttpError: failing(events.onHttpError),
    onTerminated: failing(events.onTerminated),
  };
  return { hasFailed: failedUrl !== undefined, watched };
}
