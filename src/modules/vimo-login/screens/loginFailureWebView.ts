import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

export const loginFailureWebViewBinding = bindScreenInfo(definition.moduleName, "LoginFailureWebView")(
  lateComponent(() => (require("./LoginFailurePage") as typeof import("./LoginFailurePage")).LoginFailurePage),
  null,
);
