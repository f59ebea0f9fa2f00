// The Escape key is Android's back button.
import { createElement } from "react";
import { createPortal } from "react-dom";
import { app } from "../device/device";
import { os } from "../device/os";
import { ClosedApp } from "../host/ClosedApp";
import { showPanel } from "../host/panels";
import { emit, onPhoneEvent, onReset, recordCall } from "../simulator";

declare module "../simulator" {
  interface PhoneEvents {
    back: object;
    /** The customer closes the app in the app switcher. */
    close: object;
  }
}

interface Subscription {
  handler: () => boolean;
}

let subscriptions: readonly Subscription[] = [];

/** Opens the app again. Undefined while it's open. */
let reopen: (() => void) | undefined;

/**
 * Shows the phone's home screen, from which the app can be opened again. If the app was closed (`isEnded`), it then
 * launches again.
 */
function leave(isEnded: boolean): void {
  if (reopen) return;
  const screen = createElement(ClosedApp, { name: app.name, onOpen: () => reopen?.() });
  // Outside the app's root, because the app may cover its own root while it's in the background.
  const close = showPanel(createPortal(screen, document.body));
  reopen = () => {
    reopen = undefined;
    close();
    // iOS: a closed app starts in a new process, so reload the page. Android keeps the process.
    if (os() === "ios") window.location.reload();
    if (isEnded) emit({ type: "launch" });
    emit({ type: "appState", state: "active" });
  };
  emit({ type: "appState", state: "background" });
}

export function exitApp(): void {
  recordCall("back", "exitApp");
  leave(false);
}

function press(): void {
  if (reopen) return;
  for (const { handler } of [...subscriptions].reverse()) {
    if (handler()) return;
  }
  exitApp();
}

window.addEventListener("keydown", (event) => {
  if (event.key === "Escape" && !event.isComposing && !event.defaultPrevented && os() === "android") press();
});
onPhoneEvent("back", press);
onPhoneEvent("close", () => leave(true));
for (const type of ["link", "dynamicLink", "notificationTap"] as const) onPhoneEvent(type, () => reopen?.());
onReset(() => {
  subscriptions = [];
  reopen = undefined;
});

export function onBack(handler: () => boolean): () => void {
  const subscription = { handler };
  subscriptions = [...subscriptions, subscription];
  return () => {
    subscriptions = subscriptions.filter((other) => other !== subscription);
  };
}

/** Browsers have no such gesture. */
export const escapeGestureProps = {};
