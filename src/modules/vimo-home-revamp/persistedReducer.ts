import { reducerRegistry } from "@/framework/registries";
import { persistedReducerName } from "@/framework/store/savedState";
import { remindersReducer } from "./reducers/remindersReducer";

export function registerPersistedReducer(): void {
  reducerRegistry.register(persistedReducerName, "vimo-home-reminders", remindersReducer);
}
