import { reducerRegistry } from "@/framework/registries";
import { configReducer, definition } from "./definition";

export { appendServerConfig } from "./definition";

export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);
}
