import { saveSlice } from "@/framework/store/saveSlice";
import { featuresReducer } from "./reducers/featuresReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-tnc", featuresReducer);
}
