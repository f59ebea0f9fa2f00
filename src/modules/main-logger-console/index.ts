/*
 * Registers the console appender and the config reducer under the same module name, which happens
 * only when `init` is called, not on import.
 */
import { logRegistry, reducerRegistry } from "@/framework/registries";
import { ConsoleLogAppender } from "./ConsoleLogAppender";
import { configReducer, definition } from "./definition";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  logRegistry.register(moduleName, "ConsoleLogAppender", new ConsoleLogAppender());
  reducerRegistry.register(moduleName, "config", configReducer);
}
