import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

const GiWebView = lateComponent(() => (require("./GiWebViewScreen") as typeof import("./GiWebViewScreen")).GiWebView);

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(GiWebView, null);
