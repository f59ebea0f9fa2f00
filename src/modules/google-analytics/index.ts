import { reducerRegistry, sagaRegistry, settingComponentRegistry } from "@/framework/registries";
import { GATestSection } from "./components/GATestSection";
import { definition } from "./definition";
import { configReducer } from "./reducers/configReducer";
import { firebaseAnalyticsSaga } from "./sagas/firebaseAnalyticsSaga";
import { googleAnalyticsSaga } from "./sagas/googleAnalyticsSaga";

export { appendServerConfig } from "./definition";
export { initialConfig } from "./initialConfig";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  sagaRegistry.register(moduleName, "registerAnalytics", googleAnalyticsSaga);
  sagaRegistry.register(moduleName, "firebaseAnalyticsSaga", firebaseAnalyticsSaga);
  settingComponentRegistry.register(moduleName, GATestSection, 800);
}
