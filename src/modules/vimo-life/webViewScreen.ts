import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import { LifeWebView } from "./LifeWebViewScreen";

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(
  lazyComponent(() => LifeWebView),
  null,
);
