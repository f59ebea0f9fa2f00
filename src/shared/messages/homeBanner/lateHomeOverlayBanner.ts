import { lateComponent } from "@/src/utils/lateComponent";

/** Apart, since the employee benefits register it under a name of their own, too. */
export const HomeOverlayBanner = lateComponent(
  () => (require("./HomeOverlayBanner") as typeof import("./HomeOverlayBanner")).HomeOverlayBanner,
);
