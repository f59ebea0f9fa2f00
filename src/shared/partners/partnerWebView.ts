import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { WebPage } from "@/src/shared/webPages/WebPage";

/** Creates a web page screen for one partner's site. */
export const partnerWebView = (moduleName: string, screenName: string) =>
  bindScreenInfo(moduleName, screenName)(WebPage, null);
