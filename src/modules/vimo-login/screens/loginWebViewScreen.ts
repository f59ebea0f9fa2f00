import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";
import { LoginPage } from "./LoginPage";

export const loginWebViewScreenBinding = bindScreenInfo(definition.moduleName, "login")(
  lateComponent(() => LoginPage),
  null,
);
