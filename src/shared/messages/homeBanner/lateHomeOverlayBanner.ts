import { lateComponent } from "@/src/utils/lateComponent";
import { HomeOverlayBanner } from "./HomeOverlayBanner";

/** Apart, since the employee benefits register it under a name of their own, too. */
export const homeOverlayBanner = lateComponent(() => HomeOverlayBanner);
