import { HIDE_BACKDROP } from "@/framework/actionTypes";
import { actionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";

declare module "@/framework/state" {
  interface NamedOperations {
    /** Closes the banner above the backdrop. Registered by the banner that opened last. */
    closeBackdropHandler(): void;
  }
}

/** Closes the backdrop with its banner. Does nothing if no banner has registered `closeBackdropHandler`. */
export function closeBackdrop(): void {
  const close = actionRegistry.getActionByName("closeBackdropHandler");
  if (!close) return;
  close();
  store.dispatch({ type: HIDE_BACKDROP });
}
