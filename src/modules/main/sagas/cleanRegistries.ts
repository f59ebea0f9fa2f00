import { END } from "redux-saga";
import { initModule } from "@/framework/loadModules";
import { dismissAllOverlays } from "@/framework/navigation/navigationService";
import * as registries from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";
import { unregisterAll } from "@/platform/navigation/navigation";
import { definition } from "../definition";

/** A workflow that is busy lives on, and mustn't open a screen of the customer's later. */
function closeScreens(): void {
  registries.screenRegistry.clearAll();
  unregisterAll();
  dismissAllOverlays();
}

/**
 * Forgets what the features registered, and ends their workflows. That of the system is there again at the end,
 * whatever the next configuration says: without it nobody would hear that the start failed, or the retry.
 */
export function cleanRegistries(): void {
  registries.actionRegistry.clearAll();
  registries.deepLinkActionRegistry.clearAll();
  registries.logRegistry.clearAll();
  registries.sagaRegistry.clearAll();
  store.dispatch(END);
  closeScreens();
  registries.clearAllComponentRegistry();
  registries.homePagePopUpRegistry.resetAll();
  initModule(definition.moduleName);
}

/** Links mustn't open the customer's screens while the app shows that it couldn't start. */
export function forgetScreens(): void {
  registries.deepLinkActionRegistry.clearAll();
  closeScreens();
  initModule(definition.moduleName);
}
