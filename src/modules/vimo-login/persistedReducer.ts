import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/storeIndex";
import { authReducer } from "./reducers/authReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "auth", authReducer);
}
