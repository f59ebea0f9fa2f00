import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";
import { CMSWebViewScreen } from "./CMSWebView";
import { definition } from "./definition";

export const vimoWebViewScreen = bindScreenInfo(definition.moduleName, "cmsWebView")(
  lateComponent(() => CMSWebViewScreen),
  null,
);
