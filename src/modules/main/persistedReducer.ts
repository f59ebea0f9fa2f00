import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { versionReducer } from "@/framework/system/versionReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "deviceInfo", versionReducer);
}
