import { lazyComponent } from "@/src/utils/lazyComponent";
import { FeaturePageStaticOverlayScreen } from "./banners/FeaturePageStaticOverlayScreen";
import { SendingOverlay } from "./components/SendingOverlay";

export const sendingOverlay = lazyComponent(() => SendingOverlay, "SendingOverlay");
export const claimHistoryPanel = lazyComponent(() => FeaturePageStaticOverlayScreen, "ClaimHistoryPanel");
