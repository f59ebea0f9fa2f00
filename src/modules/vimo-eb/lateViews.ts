import { lateComponent } from "@/src/utils/lateComponent";
import { FeaturePageStaticOverlayScreen } from "./banners/FeaturePageStaticOverlayScreen";
import { SendingOverlay } from "./components/SendingOverlay";

export const sendingOverlay = lateComponent(() => SendingOverlay, "SendingOverlay");
export const claimHistoryPanel = lateComponent(() => FeaturePageStaticOverlayScreen, "ClaimHistoryPanel");
