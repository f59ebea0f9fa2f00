// The launching one stands in the page's address: `/app?dynamicLink=<link>`.

import { onceInFront } from "../device/onceInFront";
import { Listeners } from "../listeners";
import { markHandled } from "../markHandled";
import { onPhoneEvent, onReset, record } from "../simulator";
import type { DynamicLink } from "./dynamicLinks";
import { isDynamicLink } from "./linkRules";

declare module "../simulator" {
  interface PhoneEvents {
    dynamicLink: { url: string };
  }
}

const listeners = new Listeners<DynamicLink>();
onPhoneEvent("dynamicLink", ({ url }) => listeners.call({ url }));
onPhoneEvent("link", ({ url }) => {
  if (isDynamicLink(url)) listeners.call({ url });
});

/** It's there until the app is opened anew. */
let isFirstLaunch = true;
onPhoneEvent("launch", () => {
  isFirstLaunch = false;
});
onReset(() => {
  listeners.clear();
  isFirstLaunch = true;
});

async function initial(): Promise<DynamicLink | null> {
  record("dynamicLinks", "initialDynamicLink");
  const url = isFirstLaunch && new URLSearchParams(window.location.search).get("dynamicLink");
  return url ? { url } : null;
}

export const initialDynamicLink = (): Promise<DynamicLink | null> => markHandled(initial());
export const onDynamicLink = (handler: (link: DynamicLink) => void): (() => void) =>
  listeners.add((link) => onceInFront(() => handler(link)));
