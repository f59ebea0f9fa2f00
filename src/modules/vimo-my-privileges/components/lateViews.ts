// The partners' cards and pages. Registered for every customer, evaluated when one of them first shows.
import { lateComponent } from "@/src/utils/lateComponent";

export const CardView = lateComponent(() => (require("./CardView") as typeof import("./CardView")).CardView);
export const DetailsView = lateComponent(
  () => (require("./DetailsView") as typeof import("./DetailsView")).DetailsView,
);
