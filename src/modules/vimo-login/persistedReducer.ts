import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { authReducer } from "./reducers/authReducer";
import { termsReducer } from "./reducers/termsReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "auth", authReducer);
  reducerRegistry.register(persistedReducerName, "vimo-login", termsReducer);
}
