import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lazyComponent } from "@/src/utils/lazyComponent";
import { CMSWebViewScreen } from "./CMSWebView";
import { definition } from "./definition";

export const vimoWebViewScreen = bindScreenInfo(definition.moduleName, "cmsWebView")(
  lazyComponent(() => CMSWebViewScreen),
  null,
);
