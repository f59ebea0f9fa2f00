import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { featuresReducer } from "./reducers/featuresReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "vimo-tnc", featuresReducer);
}
