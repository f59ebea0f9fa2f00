import { saveSlice } from "@/framework/store/saveSlice";
import { authReducer } from "./reducers/authReducer";
import { termsReducer } from "./reducers/termsReducer";

export function registerPersistedReducer(): void {
  saveSlice("auth", authReducer);
  saveSlice("vimo-login", termsReducer, { outlivesCustomer: true });
}
