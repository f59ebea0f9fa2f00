import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { aktivoPersistReducer, credentialReducer, phoneReducer } from "./reducers/persistedReducers";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "aktivo-onboarding-credential", credentialReducer);
  reducerRegistry.register(persistedReducerName, "aktivoPersist", aktivoPersistReducer);
  reducerRegistry.register(persistedReducerName, "aktivoPhone", phoneReducer);
}
