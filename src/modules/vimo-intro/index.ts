import { homePagePopUpRegistry, reducerRegistry, screenRegistry } from "@/framework/registries";
import { withTimeout } from "@/framework/wrappers/withTimeout";
import { configReducer, definition } from "./definition";
import { introScreen } from "./screen";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  reducerRegistry.register(moduleName, "config", configReducer);
  screenRegistry.register(withTimeout(introScreen));
  homePagePopUpRegistry.register(moduleName, 5);
}
