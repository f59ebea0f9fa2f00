import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "./definition";
import { FindPolicyPage } from "./FindPolicyWebViewScreen";

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(
  lazyComponent(() => FindPolicyPage),
  null,
);
