// Shows messages as a banner over the app, even if the app is closed. A tap is stored in the page's address,
// `/app?notification=<its data>`, until a handler receives it. So it can also launch the app.
import { createElement } from "react";
import { createPortal } from "react-dom";
import { NotificationBanner } from "../host/NotificationBanner";
import { showPanel } from "../host/panels";
import { markHandled } from "../markHandled";
import { hasScreens } from "../navigation/navigation";
import { emit, onPhoneEvent, onReset, recordCall } from "../simulator";
import { BrowserStorage } from "../storage/browserStorage";
import { appState } from "./appState";
import type { Channel, NotificationEvent, NotificationHandler } from "./notifications";
import { onceInFront } from "./onceInFront";
import { os } from "./os";
import { checkPermission } from "./permissions";

type Data = NotificationEvent["data"];

declare module "../simulator" {
  interface PhoneEvents {
    /** The push service delivers a message. */
    notification: { title: string; text: string; data?: Data };
    /** The customer taps the banner. */
    notificationTap: { data: Data };
  }
}

const SHOWN_MS = 8000;

/** The panel beside the phone reads the badge from here. */
const storage = new BrowserStorage(() => "vimo/notifications/");
const ABANDONED = "abandoned";
const BADGE = "badge";

let handler: NotificationHandler | undefined;
let closeBanner = () => {};

onReset(() => {
  handler = undefined;
  storage.clear();
});

// ---- taps ----

function keepTap(data?: Data): void {
  const address = new URL(window.location.href);
  if (data) address.searchParams.set("notification", JSON.stringify(data));
  else address.searchParams.delete("notification");
  window.history.replaceState(window.history.state, "", address);
}

function readTap(): Data | undefined {
  const text = new URLSearchParams(window.location.search).get("notification");
  if (text === null) return undefined;
  try {
    return Object(JSON.parse(text));
  } catch {
    return {};
  }
}

function tellTap(): void {
  const data = handler && hasScreens() && readTap();
  if (!data) return;
  keepTap();
  handler?.({ userInteraction: true, data });
}

function tap(data: Data): void {
  closeBanner();
  keepTap(data);
  emit({ type: "notificationTap", data });
  onceInFront(tellTap);
}

// ---- messages ----

async function deliver(title: string, text: string, data: Data): Promise<void> {
  if (storage.get(ABANDONED) || (await checkPermission("notifications")) !== "granted") return;
  closeBanner();
  const banner = createElement(NotificationBanner, { title, text, onPress: () => tap(data) });
  // Outside the app's root, because a closed app would cover the banner.
  const close = showPanel(createPortal(banner, document.body), { takesAllTouches: false });
  const timer = setTimeout(close, SHOWN_MS);
  closeBanner = () => {
    clearTimeout(timer);
    close();
  };
  if (appState() === "active") handler?.({ userInteraction: false, data });
}

onPhoneEvent("notification", ({ title, text, data = {} }) => markHandled(deliver(title, text, data)));

// ---- calls from the app ----

export function onNotification(next: NotificationHandler): () => void {
  recordCall("notifications", "onNotification");
  handler = next;
  storage.remove(ABANDONED);
  setTimeout(onceInFront, 0, tellTap);
  return () => {
    if (handler === next) handler = undefined;
  };
}

async function create(channel: Channel): Promise<void> {
  if (os() === "android") recordCall("notifications", "createChannel", channel);
}

async function unregister(): Promise<void> {
  recordCall("notifications", "removeNotifications");
  closeBanner();
  keepTap();
  storage.set(ABANDONED, "yes");
}

async function showBadge(count: number): Promise<boolean> {
  recordCall("notifications", "setBadge", count);
  if (os() === "android") return true;
  if (count > 0) storage.set(BADGE, String(count));
  else storage.remove(BADGE);
  return true;
}

export const createChannel = (channel: Channel): Promise<void> => markHandled(create(channel));
export const removeNotifications = (): Promise<void> => markHandled(unregister());
export const setBadge = (count: number): Promise<boolean> => markHandled(showBadge(count));
