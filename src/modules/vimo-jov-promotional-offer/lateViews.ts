import { lateComponent } from "@/src/utils/lateComponent";
import { PromotionalOfferSection } from "./components/PromotionalOfferSection";

export const promotionalOfferSection = lateComponent(() => PromotionalOfferSection, "PromotionalOfferSection");
