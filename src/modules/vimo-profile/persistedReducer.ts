import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { userReducer } from "./reducers/userReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "vimo-profile", userReducer);
}
