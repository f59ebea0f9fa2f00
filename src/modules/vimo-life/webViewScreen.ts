import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

const LifeWebView = lateComponent(
  () => (require("./LifeWebViewScreen") as typeof import("./LifeWebViewScreen")).LifeWebView,
);

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(LifeWebView, null);
