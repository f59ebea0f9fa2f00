import { saveSlice } from "@/framework/store/saveSlice";
import { tncReducer } from "./reducers/tncReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-tnc", tncReducer);
}
