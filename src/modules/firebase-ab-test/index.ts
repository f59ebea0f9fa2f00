import { reducerRegistry, sagaRegistry, settingComponentRegistry } from "@/framework/registries";
import { buildSetting } from "@/platform/device/buildSettings";
import { FirebaseABTestSection } from "./components/FirebaseABTestSection";
import { configReducer, definition } from "./definition";
import { firebaseABTestReducer } from "./reducers/firebaseABTestReducer";
import { firebaseRemoteConfigSaga } from "./sagas/firebaseRemoteConfigSaga";
import { userGroupsSaga } from "./sagas/userGroupsSaga";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

/** Does nothing in builds without A/B tests. */
export function init(): void {
  if (buildSetting("IS_ENABLE_AB_TEST") !== "true") return;
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "firebaseABTest", firebaseABTestReducer);
  sagaRegistry.register(moduleName, "firebaseRemoteConfigSaga", firebaseRemoteConfigSaga);
  sagaRegistry.register(moduleName, "userGroupsSaga", userGroupsSaga);
  settingComponentRegistry.register(moduleName, FirebaseABTestSection, 800);
}
