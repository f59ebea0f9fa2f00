import { lateComponent } from "@/src/utils/lateComponent";

export const MyPrivilegesOfferTestSection = lateComponent(
  () =>
    (require("./MyPrivilegesOfferTestSection") as typeof import("./MyPrivilegesOfferTestSection"))
      .MyPrivilegesOfferTestSection,
  "MyPrivilegesOfferTestSection",
);
