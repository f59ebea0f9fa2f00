import { bindScreenInfo } from "@/framework/navigation/screenInfo";
import { lateComponent } from "@/src/utils/lateComponent";

/** A partner's site in a screen of the partner's own. */
export const partnerWebView = (moduleName: string, screenName: string) =>
  bindScreenInfo(moduleName, screenName)(
    lateComponent(() => (require("./PartnerPage") as typeof import("./PartnerPage")).PartnerPage),
    null,
  );
