// Browser: web addresses open in a new tab. Links that only a phone can open, such as phone numbers, show a short
// notice.

import { onceInFront } from "../device/onceInFront";
import { showNotice } from "../host/notices";
import { systemText } from "../host/systemText";
import { markHandled } from "../markHandled";
import { getSimulatedAnswers, onPhoneEvent, onReset, recordCall } from "../simulator";
import {
  addLinkListener,
  deliverLink,
  isDynamicLink,
  isOpenable,
  isOwnLink,
  resetLinks,
  schemeOf,
  storeLaunchLink,
} from "./linkRules";
import type { Link, Origin } from "./links";

declare module "../simulator" {
  interface SimulatedAnswers {
    /** Schemes, such as "vava", for which this phone has no app. */
    links: { missingApps: readonly string[] };
  }
  interface PhoneEvents {
    /** A link from outside. */
    link: { url: string };
  }
}

let launchIsRead = false;

onPhoneEvent("link", ({ url }) => {
  if (!isDynamicLink(url)) onceInFront(() => deliverLink({ url, origin: "outside" }));
});
onReset(() => {
  resetLinks();
  launchIsRead = false;
});

const canOpen = (url: string): boolean =>
  isOpenable(url) && !getSimulatedAnswers("links", { missingApps: [] }).missingApps.includes(schemeOf(url));

function openTab(url: string): void {
  const tab = window.open(url, "_blank");
  // Without this, the new page could control the app's tab.
  if (tab) tab.opener = null;
  else showNotice(`${systemText("The browser keeps this page from opening:")} ${url}`);
}

async function open(url: string, origin: Origin): Promise<void> {
  recordCall("links", "openUrl", url, origin);
  // Callers may ignore the error below. Without this warning, the press would do nothing, for no visible reason.
  if (__DEV__ && !schemeOf(url)) console.warn(`This link has no scheme: "${url}"`);
  if (!canOpen(url)) throw new Error(`This link can't be opened: ${url}`);
  if (isOwnLink(url)) deliverLink({ url, origin });
  else if (/^https?$/.test(schemeOf(url))) openTab(url);
  else showNotice(`${systemText("On a phone this opens")} ${url}`);
}

async function showSettings(): Promise<void> {
  recordCall("links", "openSettings");
  showNotice(systemText("On a phone this opens the system settings"));
}

export const openUrl = (url: string, origin: Origin = "app"): Promise<void> => markHandled(open(url, origin));
export const canOpenUrl = async (url: string): Promise<boolean> => canOpen(url);
export const openSettings = (): Promise<void> => markHandled(showSettings());

/** The link that launches the app is in the page's address: `/app?link=<link>`. */
export function onLink(handler: (link: Link) => void): () => void {
  const stop = addLinkListener(handler);
  if (!launchIsRead) {
    launchIsRead = true;
    const url = new URLSearchParams(window.location.search).get("link");
    if (url && !isDynamicLink(url)) storeLaunchLink(url);
  }
  return stop;
}
