import { appState, onAppState } from "./appState";

/**
 * Calls `act` when the app is in the foreground and the idle lock has had its turn: after a long absence, the lock
 * closes whatever is open. Returns a function that cancels this.
 */
export function onceInFront(act: () => void): () => void {
  if (appState() === "active") {
    act();
    return () => undefined;
  }
  let turn: ReturnType<typeof setTimeout>;
  const stop = onAppState((state) => {
    if (state !== "active") return;
    stop();
    // The idle lock reacts to the same event. It must be finished before `act` runs.
    turn = setTimeout(act);
  });
  return () => {
    stop();
    clearTimeout(turn);
  };
}
