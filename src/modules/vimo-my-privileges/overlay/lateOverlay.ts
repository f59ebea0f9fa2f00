import { lateComponent } from "@/src/utils/lateComponent";

export const MyPrivilegesOfferOverlay = lateComponent(
  () => (require("./MyPrivilegesOfferOverlay") as typeof import("./MyPrivilegesOfferOverlay")).MyPrivilegesOfferOverlay,
);
