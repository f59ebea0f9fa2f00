import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { WebPage } from "@/src/shared/webPages/WebPage";

/** A partner's site in a screen of the partner's own. */
export const partnerWebView = (moduleName: string, screenName: string) =>
  bindScreenInfo(moduleName, screenName)(WebPage, null);
