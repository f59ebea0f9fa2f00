import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { LoginFailurePage } from "./LoginFailurePage";

export const loginFailureWebViewBinding = bindScreenInfo(definition.moduleName, "LoginFailureWebView")(
  lateComponent(() => LoginFailurePage),
  null,
);
