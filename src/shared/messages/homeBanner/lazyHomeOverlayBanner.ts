import { lazyComponent } from "@/src/utils/lazyComponent";
import { HomeOverlayBanner } from "./HomeOverlayBanner";

/** Apart, since the employee benefits register it under a name of their own, too. */
export const homeOverlayBanner = lazyComponent(() => HomeOverlayBanner);
