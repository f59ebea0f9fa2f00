import type { FeatureIndex } from "@/framework/featureIndex";
import { registerCustomOverlayWithRedux } from "@/framework/navigation/navigationService";
import {
  actionRegistry,
  deepLinkActionRegistry,
  homePagePopUpRegistry,
  reducerRegistry,
  sagaRegistry,
} from "@/framework/registries";
import { overlayId } from "@/src/shared/messages/modals/overlays";
import { deepLinkToShowModal, deepLinkToShowModalWithTemplate } from "./actions/deepLinkActions";
import { configReducer, definition } from "./definition";
import { homeJourneys } from "./homeJourneys";
import { overlays } from "./lazyViews";
import { deepLinkSaga } from "./sagas/deepLinkSaga";
import { modalSaga } from "./sagas/modalSaga";
import { getModals } from "./selectors";
import type { ModalConfig } from "./types";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** The names of all home pop-ups that the settings have contained since the app was launched. */
const knownJourneys = new Set<string>();

function registerJourneys({ modals }: ModalConfig): void {
  const journeys = homeJourneys(modals);
  for (const { journeyName, journeyOrder } of journeys) {
    homePagePopUpRegistry.register(journeyName, journeyOrder);
    knownJourneys.add(journeyName);
  }
  const names = new Set(journeys.map(({ journeyName }) => journeyName));
  for (const name of knownJourneys) homePagePopUpRegistry.setWithdrawn(name, !names.has(name));
}

export const init: FeatureIndex["init"] = (config) => {
  reducerRegistry.register(moduleName, "config", configReducer);
  deepLinkActionRegistry.register(null, "vimo-modal/showModal", deepLinkToShowModal);
  deepLinkActionRegistry.register(null, "vimo-modal-popup", deepLinkToShowModalWithTemplate);
  sagaRegistry.register(moduleName, "modal", modalSaga);
  sagaRegistry.register(moduleName, "deepLink", deepLinkSaga);
  actionRegistry.registerForOthers({ getModals });
  for (const [name, overlay] of Object.entries(overlays)) registerCustomOverlayWithRedux(overlayId(name), overlay);

  registerJourneys(config[moduleName]?.config ?? {});
};
