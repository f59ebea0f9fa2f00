import { saveSlice } from "@/framework/store/saveSlice";
import { unheardLeadsReducer } from "./reducers/unheardLeadsReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-my-privileges-leads", unheardLeadsReducer);
}
