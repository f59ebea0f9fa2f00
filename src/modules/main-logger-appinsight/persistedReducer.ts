import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { logReducer } from "./reducers/logReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "main-logger-appinsight-log", logReducer);
}
