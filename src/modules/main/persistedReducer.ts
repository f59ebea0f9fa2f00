import { saveSlice } from "@/framework/store/saveSlice";
import { versionReducer } from "@/framework/system/versionReducer";

export function registerPersistedReducer(): void {
  saveSlice("deviceInfo", versionReducer, { outlivesCustomer: true });
}
