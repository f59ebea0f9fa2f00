import { lazyComponent } from "@/src/utils/lazyComponent";
import { HomeOverlayBanner } from "./HomeOverlayBanner";

/** Two features register this overlay, each under its own name. */
export const homeOverlayBanner = lazyComponent(() => HomeOverlayBanner);
