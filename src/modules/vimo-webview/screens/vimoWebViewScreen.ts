import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { WebPage } from "@/src/shared/webPages/WebPage";
import { definition } from "../definition";

export const vimoWebViewScreen = bindScreenInfo(definition.moduleName, "vimoWebView")(WebPage, null);
