import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { unsentClaimsReducer } from "./reducers/unsentClaimsReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "vimo-eb-claims", unsentClaimsReducer);
}
