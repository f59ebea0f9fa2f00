import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { definition } from "./definition";

export const vimoWebViewScreen = bindScreenInfo(definition.moduleName, "cmsWebView")(
  lateComponent(() => (require("./CMSWebView") as typeof import("./CMSWebView")).CMSWebViewScreen),
  null,
);
