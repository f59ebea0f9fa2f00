import { saveSlice } from "@/framework/store/saveSlice";
import { logReducer } from "./reducers/logReducer";

export function registerPersistedReducer(): void {
  saveSlice("main-logger-appinsight-log", logReducer, { outlivesCustomer: true });
}
