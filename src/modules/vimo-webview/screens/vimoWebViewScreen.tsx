import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { definition } from "../definition";

/** The app starts with this feature, and no page. What pages need is evaluated when the first one opens. */
function WebView(props: object) {
  const { ConnectedWebView } = require("./connectedWebView") as typeof import("./connectedWebView");
  return <ConnectedWebView {...(props as React.ComponentProps<typeof ConnectedWebView>)} />;
}

/** Shows any web page. */
export const vimoWebViewScreen = bindScreenInfo(definition.moduleName, "vimoWebView")(WebView, null);
