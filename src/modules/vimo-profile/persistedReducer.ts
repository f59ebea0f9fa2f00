import { saveSlice } from "@/framework/store/saveSlice";
import { languageReducer } from "./reducers/languageReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-profile", languageReducer, { outlivesCustomer: true });
}
