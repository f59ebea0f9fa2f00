import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { definition } from "../definition";
import { LoginPage } from "./LoginPage";

export const loginWebViewScreenBinding = bindScreenInfo(definition.moduleName, "login")(
  lazyComponent(() => LoginPage),
  null,
);
