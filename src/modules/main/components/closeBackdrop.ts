import { HIDE_BACKDROP } from "@/framework/actionTypes";
import { actionRegistry } from "@/framework/registries";
import { store } from "@/framework/store/storeIndex";

declare module "@/framework/state" {
  interface NamedOperations {
    /** Closes the banner above the backdrop. The banner that opened last registers it. */
    closeBackdropHandler(): void;
  }
}

/** The backdrop goes with its banner. Without one that can be closed nothing happens. */
export function closeBackdrop(): void {
  const close = actionRegistry.getActionByName("closeBackdropHandler");
  if (!close) return;
  close();
  store.dispatch({ type: HIDE_BACKDROP });
}
