// Resets all state of the process. The phone's storage stays, so a test can call this to simulate the next launch.
import { END } from "redux-saga";
import { forgetGlobalAppConfigs } from "./globalAppConfigs";
import { logQueue } from "./log/LogQueue";
import { forgetScreenIds } from "./navigation/screenIdStack";
import * as registries from "./registries";
import { forgetKey } from "./store/encryption";
import { secureStorage } from "./store/secureStorage";
import { forgetPersistor, persistor, store } from "./store/storeIndex";
import { I18n } from "./texts";

function resetStore() {
  store.dispatch(END);
  // Pending saves would otherwise reach the next test.
  persistor()?.flush();
  secureStorage.forget();
  forgetKey();
  forgetPersistor();
  registries.reducerRegistry.clearAll();
  store.replaceReducer(() => ({}));
  registries.reducerRegistry.replaceReducers();
}

function resetRegistries() {
  registries.screenRegistry.clearAll();
  registries.screenRegistry.setBottomTabScreens([]);
  registries.actionRegistry.clearAll();
  registries.sagaRegistry.clearAll();
  registries.deepLinkActionRegistry.clearAll();
  registries.logRegistry.forgetAll();
  registries.homePagePopUpRegistry.resetAll();
  registries.myPrivilegesRegistry.clearAll();
  registries.ehubCardViewRegistry.clearAll();
  registries.clearAllComponentRegistry();
}

export function resetForTests(): void {
  resetStore();
  resetRegistries();
  logQueue.getAndRemoveLogs();
  logQueue.setJovId("");
  forgetGlobalAppConfigs();
  I18n.locale = "en";
  forgetScreenIds();
}
