import { useState } from "react";
import type { WebViewEvent, WebViewProps } from "@/platform/webView/WebView";

type Handler = WebViewProps["onError"];

/** Tells whether the page that is there has failed, ended, or is an error page. The events pass through. */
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
      // The way back out of a failed page may start no load.
      setFailedUrl((failed) => (failed === event.url ? failed : undefined));
      events.onLoad?.(event);
    },
    onError: failing(events.onError),
    onHttpError: failing(events.onHttpError),
    onTerminated: failing(events.onTerminated),
  };
  return { hasFailed: failedUrl !== undefined, watched };
}
