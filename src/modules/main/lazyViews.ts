import { lazyComponent } from "@/src/utils/lazyComponent";
import { GlobalLoadingOverlay } from "./components/GlobalLoadingOverlay";
import { SystemMessageOverlay } from "./components/SystemMessageOverlay";

export const globalLoadingOverlay = lazyComponent(() => GlobalLoadingOverlay);
export const systemMessageOverlay = lazyComponent(() => SystemMessageOverlay);
