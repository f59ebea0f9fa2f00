import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { LifeWebView } from "./LifeWebViewScreen";

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(
  lateComponent(() => LifeWebView),
  null,
);
