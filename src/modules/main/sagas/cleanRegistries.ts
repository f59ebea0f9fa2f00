import { END } from "redux-saga";
import { initModule } from "@/framework/loadModules";
import { dismissAllOverlays } from "@/framework/navigation/navigationService";
import * as registries from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { unregisterAllScreens } from "@/platform/navigation/navigation";
import { definition } from "../definition";

/**
 * Unregisters all screens, and closes the overlays. A saga that is still busy continues, and must not open a customer's
 * screen later.
 */
function unregisterScreens(): void {
  registries.screenRegistry.clearAll();
  unregisterAllScreens();
  dismissAllOverlays();
}

/**
 * Removes what the features have registered, and ends their sagas. Reducers and the cards of partner services and
 * privileges stay. The system feature is registered again, whatever the next configuration names: it handles a failed
 * start and the retry.
 */
export function cleanRegistries(): void {
  registries.actionRegistry.clearAll();
  registries.deepLinkActionRegistry.clearAll();
  registries.logRegistry.clearAll();
  registries.sagaRegistry.clearAll();
  store.dispatch(END);
  unregisterScreens();
  registries.clearAllComponentRegistry();
  registries.homePagePopUpRegistry.resetAll();
  initModule(definition.moduleName);
}

/**
 * Unregisters the customer's screens and links, so that no link can open them while the start-failure screen is shown.
 */
export function unregisterCustomerScreens(): void {
  registries.deepLinkActionRegistry.clearAll();
  unregisterScreens();
  initModule(definition.moduleName);
}
