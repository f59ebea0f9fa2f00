import { reducerRegistry, sagaRegistry, screenRegistry } from "@/framework/registries";
import { tabScreen } from "@/src/utils/tabScreen";
import { configReducer, definition } from "./definition";
import { sfmcReducer } from "./reducers/sfmcReducer";
import { registerPushSaga } from "./sagas/registerPushSaga";
import { inboxScreen } from "./screens/inboxScreen";
import "./texts";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "sfmc", sfmcReducer);
  sagaRegistry.register(moduleName, "registerPush", registerPushSaga);
  screenRegistry.register(tabScreen(inboxScreen));
}
