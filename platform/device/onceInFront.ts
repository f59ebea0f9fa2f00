import { appState, onAppState } from "./appState";

/**
 * Waits for the app to be in front, and for the lock to have had its say: after a long absence it comes only there, and
 * takes whatever is open by then. Gives the function that ends the wait.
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
    // The lock hears of it in this one.
    turn = setTimeout(act);
  });
  return () => {
    stop();
    clearTimeout(turn);
  };
}
