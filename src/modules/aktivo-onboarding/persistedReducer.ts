import { saveSlice } from "@/framework/store/saveSlice";
import { aktivoPersistReducer, credentialReducer, phoneReducer } from "./reducers/savedStateReducers";

export function registerPersistedReducer(): void {
  saveSlice("aktivo-onboarding-credential", credentialReducer);
  saveSlice("aktivoPersist", aktivoPersistReducer);
  saveSlice("aktivoPhone", phoneReducer, { outlivesCustomer: true });
}
