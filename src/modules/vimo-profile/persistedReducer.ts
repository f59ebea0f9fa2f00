import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/storeIndex";
import { userReducer } from "./reducers/userReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "vimo-profile", userReducer);
}
