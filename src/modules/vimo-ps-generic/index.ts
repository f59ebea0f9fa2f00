// Has no screens. Only lists the partner services that have a page in "My Privileges".
import { actionRegistry, reducerRegistry } from "@/framework/registries";
import type { RootState } from "@/framework/state";
import { configReducer, definition } from "./definition";

export { appendServerConfig } from "./definition";

const getMyPrivilegesModules = (state: RootState) => state["vimo-ps-generic"]?.config?.myPrivileges ?? "";

export function init(): void {
  reducerRegistry.register(definition.moduleName, "config", configReducer);
  actionRegistry.registerAll({ getMyPrivilegesModules });
}
