import { lazyComponent } from "@/src/utils/lazyComponent";
import { PromotionalOfferSection } from "./components/PromotionalOfferSection";

export const promotionalOfferSection = lazyComponent(() => PromotionalOfferSection, "PromotionalOfferSection");
