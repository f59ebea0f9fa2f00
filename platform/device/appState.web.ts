// The app is in the background while its page is hidden.

import { Listeners } from "../listeners";
import { onPhoneEvent, onReset } from "../simulator";
import type { AppState } from "./appState";

declare module "../simulator" {
  interface PhoneEvents {
    appState: { state: AppState };
  }
}

const listeners = new Listeners<AppState>();
const ofPage = (): AppState => (document.visibilityState === "hidden" ? "background" : "active");
let current = ofPage();

function change(state: AppState): void {
  current = state;
  listeners.call(state);
}

document.addEventListener("visibilitychange", () => change(ofPage()));
onPhoneEvent("appState", ({ state }) => change(state));

/**
 * Brings the app to the front in a later turn: phones first report what opened the app, and only then that it's in the
 * foreground.
 */
function comeToFront(): void {
  setTimeout(() => {
    if (current !== "active") change("active");
    // The panel beside the phone shows this state.
    if (window.parent !== window) window.parent.postMessage("front", window.location.origin);
  });
}
for (const type of ["link", "dynamicLink", "notificationTap"] as const) onPhoneEvent(type, comeToFront);
onReset(() => {
  listeners.clear();
  current = ofPage();
});

export const appState = (): AppState => current;
export const onAppState = (handler: (state: AppState) => void): (() => void) => listeners.add(handler);
