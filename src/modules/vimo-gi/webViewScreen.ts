import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import { GiWebView } from "./GiWebViewScreen";

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(
  lazyComponent(() => GiWebView),
  null,
);
