import { actionRegistry, homeComponentRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { lateComponent } from "@/src/utils/lateComponent";
import { fetchPromoRequest } from "./actions/PromoActions";
import { configReducer, definition } from "./definition";
import { promoReducer } from "./promoReducer";
import { promoSaga } from "./saga";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

const PromotionalOfferSection = lateComponent(
  () =>
    (require("./components/PromotionalOfferSection") as typeof import("./components/PromotionalOfferSection"))
      .PromotionalOfferSection,
  "PromotionalOfferSection",
);

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "promo", promoReducer);
  sagaRegistry.register(moduleName, "promo", promoSaga);
  homeComponentRegistry.register(moduleName, PromotionalOfferSection, 300);
  actionRegistry.register(moduleName, "fetchPromoRequest", fetchPromoRequest);
}
