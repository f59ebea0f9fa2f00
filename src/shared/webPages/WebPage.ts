import { lateComponent } from "@/src/utils/lateComponent";

/** Any web page, for features to bind under names of their own. What pages need is evaluated when the first one opens. */
export const WebPage = lateComponent(
  () => (require("./container/ConnectedWebView") as typeof import("./container/ConnectedWebView")).ConnectedWebView,
);
