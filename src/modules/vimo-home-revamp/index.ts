import { actionRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { withBackPressToExit } from "@/framework/wrappers/withBackPressToExit";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { configReducer, definition } from "./definition";
import { homeScreen } from "./screens/homeScreen";
import "./texts";

export { appendServerConfig } from "./definition";

export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);

  const home = withTimeout(withBackPressToExit(homeScreen));
  const withAppUpdate = actionRegistry.getActionByName("wrapAppUpdateHOC")?.();
  screenRegistry.register(withAppUpdate?.(home) ?? home);
}
