import { lateComponent } from "@/src/utils/lateComponent";
import { CardView } from "./components/CardView";
import { DetailsView } from "./components/DetailsView";
import { MyPrivilegesOfferTestSection } from "./offers/MyPrivilegesOfferTestSection";
import { MyPrivilegesOfferOverlay } from "./overlay/MyPrivilegesOfferOverlay";

export const cardView = lateComponent(() => CardView);
export const detailsView = lateComponent(() => DetailsView);
export const myPrivilegesOfferOverlay = lateComponent(() => MyPrivilegesOfferOverlay);
export const myPrivilegesOfferTestSection = lateComponent(
  () => MyPrivilegesOfferTestSection,
  "MyPrivilegesOfferTestSection",
);
