import { actionRegistry, homeComponentRegistry, reducerRegistry, sagaRegistry } from "@/framework/registries";
import { fetchPromoRequest } from "./actions/PromoActions";
import { configReducer, definition } from "./definition";
import { promotionalOfferSection } from "./lazyViews";
import { promoReducer } from "./promoReducer";
import { promoSaga } from "./saga";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "promo", promoReducer);
  sagaRegistry.register(moduleName, "promo", promoSaga);
  homeComponentRegistry.register(moduleName, promotionalOfferSection, 300);
  actionRegistry.register(moduleName, "fetchPromoRequest", fetchPromoRequest);
}
