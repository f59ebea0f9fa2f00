// Browser: the dynamic link that launches the app is in the page's address, `/app?dynamicLink=<link>`.

import { onceInFront } from "../device/onceInFront";
import { Listeners } from "../listeners";
import { markHandled } from "../markHandled";
import { onPhoneEvent, onReset, recordCall } from "../simulator";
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

/** True until the customer opens the simulated app again. Later launches ignore the link in the page's address. */
let isFirstLaunch = true;
onPhoneEvent("launch", () => {
  isFirstLaunch = false;
});
onReset(() => {
  listeners.clear();
  isFirstLaunch = true;
});

async function initial(): Promise<DynamicLink | null> {
  recordCall("dynamicLinks", "initialDynamicLink");
  const url = isFirstLaunch && new URLSearchParams(window.location.search).get("dynamicLink");
  return url ? { url } : null;
}

export const initialDynamicLink = (): Promise<DynamicLink | null> => markHandled(initial());
export const onDynamicLink = (handler: (link: DynamicLink) => void): (() => void) =>
  listeners.add((link) => onceInFront(() => handler(link)));
