import { saveSlice } from "@/framework/store/saveSlice";
import { remindersReducer } from "./reducers/remindersReducer";

export function registerPersistedReducer(): void {
  saveSlice("vimo-home-reminders", remindersReducer);
}
