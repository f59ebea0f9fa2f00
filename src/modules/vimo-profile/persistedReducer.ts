import { saveSlice } from "@/framework/store/saveSlice";
import { userReducer } from "./reducers/userReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-profile", userReducer, { outlivesCustomer: true });
}
