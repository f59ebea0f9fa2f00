// The last presses and analytics events, which the kit's page shows in a line at its foot.
import { useSyncExternalStore } from "react";

let last: readonly string[] = [];
const listeners = new Set<() => void>();

export function logPress(event: string): void {
  last = [...last, event].slice(-4);
  for (const listener of listeners) listener();
}

function listen(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export const useLastPresses = () => useSyncExternalStore(listen, () => last);
