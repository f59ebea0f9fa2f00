import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { LoginFailurePage } from "./LoginFailurePage";

export const loginFailureWebViewBinding = bindScreenInfo(definition.moduleName, "LoginFailureWebView")(
  lazyComponent(() => LoginFailurePage),
  null,
);
