/*
 * Hands the pending-leads reducer to `saveSlice` under the key that `PersistedState` declares.
 */
import { saveSlice } from "@/framework/store/saveSlice";
import { pendingLeadsReducer } from "./reducers/pendingLeadsReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-my-privileges-leads", pendingLeadsReducer);
}
