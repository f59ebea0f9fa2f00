import { reducerRegistry, sagaRegistry } from "@/framework/registries";
import { configReducer, definition } from "./definition";
import { startLogFlush } from "./logFlush";
import { logSaga } from "./sagas/logSaga";

export { appendServerConfig } from "./definition";

export function init(): void {
  sagaRegistry.register(definition.moduleName, "log", logSaga);
  reducerRegistry.register(definition.moduleName, "config", configReducer);
  startLogFlush();
}
