import { reducerRegistry, sagaRegistry, screenRegistry, settingComponentRegistry } from "@/framework/registries";
import { configReducer, definition } from "./definition";
import { mockDateReducer } from "./mockDate";
import { mockDateSaga } from "./saga";
import { mockDateScreen, vimoMockDateSection } from "./screens";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  reducerRegistry.register(moduleName, "mockDate", mockDateReducer);
  sagaRegistry.register(moduleName, "mockDate", mockDateSaga);
  screenRegistry.register(mockDateScreen);
  settingComponentRegistry.register(moduleName, vimoMockDateSection, 650);
}
