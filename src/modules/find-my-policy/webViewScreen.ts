import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";
import { FindPolicyPage } from "./FindPolicyWebViewScreen";

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(
  lateComponent(() => FindPolicyPage),
  null,
);
