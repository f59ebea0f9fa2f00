import { lazyComponent } from "@/src/utils/lazyComponent";
import { ConnectedWebView } from "./container/ConnectedWebView";

/** Any web page, for features to bind under names of their own. What pages need is evaluated when the first one opens. */
export const WebPage = lazyComponent(() => ConnectedWebView);
