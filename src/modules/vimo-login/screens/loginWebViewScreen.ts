import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "../definition";

export const loginWebViewScreenBinding = bindScreenInfo(definition.moduleName, "login")(
  lateComponent(() => (require("./LoginPage") as typeof import("./LoginPage")).LoginPage),
  null,
);
