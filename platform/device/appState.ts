// Reports whether the app is in the foreground.
import { AppState as Native } from "react-native";

/**
 * "inactive" is iOS only, for example during a call, or while the control centre, the app switcher or a system dialog
 * is open.
 */
export type AppState = "active" | "background" | "inactive";

const known = (state: string): AppState => (state === "background" || state === "inactive" ? state : "active");

export const appState = (): AppState => known(Native.currentState);

export function onAppState(handler: (state: AppState) => void): () => void {
  const subscription = Native.addEventListener("change", (state) => handler(known(state)));
  return () => subscription.remove();
}
