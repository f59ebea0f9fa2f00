import { lazyComponent } from "@/src/utils/lazyComponent";
import { CardView } from "./components/CardView";
import { DetailsView } from "./components/DetailsView";
import { MyPrivilegesOfferTestSection } from "./offers/MyPrivilegesOfferTestSection";
import { MyPrivilegesOfferOverlay } from "./overlay/MyPrivilegesOfferOverlay";

export const cardView = lazyComponent(() => CardView);
export const detailsView = lazyComponent(() => DetailsView);
export const myPrivilegesOfferOverlay = lazyComponent(() => MyPrivilegesOfferOverlay);
export const myPrivilegesOfferTestSection = lazyComponent(
  () => MyPrivilegesOfferTestSection,
  "MyPrivilegesOfferTestSection",
);
