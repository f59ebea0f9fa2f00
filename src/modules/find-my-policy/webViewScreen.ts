import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

const FindPolicyPage = lateComponent(
  () => (require("./FindPolicyWebViewScreen") as typeof import("./FindPolicyWebViewScreen")).FindPolicyPage,
);

export const webViewScreen = bindScreenInfo(definition.moduleName, "webView")(FindPolicyPage, null);
