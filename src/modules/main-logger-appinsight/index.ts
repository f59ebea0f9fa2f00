import { logRegistry, reducerRegistry } from "@/framework/registries";
import { AppInsightLogAppender } from "./AppInsightLogAppender";
import { configReducer, definition } from "./definition";

export { appendServerConfig } from "./definition";

const { moduleName } = definition;

export function init(): void {
  logRegistry.register(moduleName, "AppInsightLogAppender", new AppInsightLogAppender());
  reducerRegistry.register(moduleName, "config", configReducer);
}
