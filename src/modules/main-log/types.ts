import type { SavedLogs } from "@/framework/log/types";

declare module "@/framework/state" {
  interface PersistedState {
    "main-log-log"?: SavedLogs;
  }
}
