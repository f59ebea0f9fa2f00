import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { GiWebView } from "./GiWebViewScreen";

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(
  lateComponent(() => GiWebView),
  null,
);
