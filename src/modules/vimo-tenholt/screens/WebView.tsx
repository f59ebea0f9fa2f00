import type { ComponentProps } from "react";
import { ConnectedWebView } from "@/src/shared/webPages/container/ConnectedWebView";

type Props = ComponentProps<typeof ConnectedWebView> & { webViewSource?: { uri: string } };

/** Shows the page of a service. */
export const WebView = ({ webViewSource, ...props }: Props) => (
  <ConnectedWebView {...props} webViewUrl={webViewSource?.uri} />
);
