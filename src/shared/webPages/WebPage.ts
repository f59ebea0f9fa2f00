import { lazyComponent } from "@/src/utils/lazyComponent";
import { ConnectedWebView } from "./container/ConnectedWebView";

/**
 * The general web page screen. Features register it under their own screen names. Its code loads when the first page
 * opens.
 */
export const WebPage = lazyComponent(() => ConnectedWebView);
