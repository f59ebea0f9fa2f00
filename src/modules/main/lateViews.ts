import { lateComponent } from "@/src/utils/lateComponent";
import { SystemMessageOverlay } from "./components/SystemMessageOverlay";
import { UnderWay } from "./components/UnderWay";

export const underWay = lateComponent(() => UnderWay);
export const systemMessageOverlay = lateComponent(() => SystemMessageOverlay);
