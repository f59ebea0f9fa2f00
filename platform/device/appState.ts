// Whether the app is in front of the customer.
import { AppState as Native } from "react-native";

/** "inactive" comes on iOS only: a call, the control centre, the list of open apps. */
export type AppState = "active" | "background" | "inactive";

const known = (state: string): AppState => (state === "background" || state === "inactive" ? state : "active");

export const appState = (): AppState => known(Native.currentState);

export function onAppState(handler: (state: AppState) => void): () => void {
  const subscription = Native.addEventListener("change", (state) => handler(known(state)));
  return () => subscription.remove();
}
