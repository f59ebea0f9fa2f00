import { saveSlice } from "@/framework/store/saveSlice";
import { unsentClaimsReducer } from "./reducers/unsentClaimsReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-eb-claims", unsentClaimsReducer);
}
