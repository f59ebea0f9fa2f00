// Rules for links that phones and the browser share: which links are the app's own, which are refused, and how links
// reach the app's listeners.
import Constants from "expo-constants";
import { buildSetting } from "../device/buildSettings";
import { Listeners } from "../listeners";
import type { Link } from "./links";

const REFUSED = ["javascript", "data", "file"];

/** Returns the scheme in lower case, or "" if the link has none. */
export const schemeOf = (url: string): string => /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? "";

export function isOwnLink(url: string): boolean {
  const own = [Constants.expoConfig?.scheme ?? []].flat();
  return own.includes(schemeOf(url));
}

/**
 * Returns true for addresses that a web view can show. Pages create "about:", "blob:" and "data:" addresses themselves.
 */
export const isWebViewAddress = (url: string): boolean => /^(https?|about|blob|data):/i.test(url);

/**
 * Replaces "http:" by "https:", since phones block unencrypted pages and nearly every site supports both. Keeps
 * addresses with a port or an IP address: only developers use them.
 */
export const toHttps = (url: string): string => url.replace(/^http:(?=\/\/[^/?#:]+\.[a-z]+([/?#]|$))/i, "https:");

/** Returns false for links without a scheme, and for schemes that could run scripts or read files. */
export const isOpenable = (url: string): boolean => schemeOf(url) !== "" && !REFUSED.includes(schemeOf(url));

/**
 * Returns true for web addresses on the domain of the insurer's dynamic links. `onDynamicLink` delivers these, not
 * `onLink`.
 */
export function isDynamicLink(url: string): boolean {
  const domain = buildSetting("DYNAMIC_LINK_DOMAIN");
  if (!domain || schemeOf(url) !== "https") return false;
  try {
    return new URL(url).hostname === domain.toLowerCase();
  } catch {
    return false;
  }
}

let listeners = new Listeners<Link>();
let launchLink: Link | null = null;

// Listeners always run in a later turn, so that a link's effects never interrupt the code that opened it.
function deliverLaunchLink(): void {
  setTimeout(() => {
    if (!launchLink || listeners.isEmpty) return;
    const link = launchLink;
    launchLink = null;
    listeners.call(link);
  }, 0);
}

/** Drops the link if there is no listener. */
export function deliverLink(link: Link): void {
  const present = listeners;
  setTimeout(() => present.call(link), 0);
}

/** Stores the link that launched the app until there is a listener. */
export function storeLaunchLink(url: string): void {
  launchLink = { url, origin: "outside" };
  deliverLaunchLink();
}

export function addLinkListener(handler: (link: Link) => void): () => void {
  const stop = listeners.add(handler);
  deliverLaunchLink();
  return stop;
}

export function resetLinks(): void {
  listeners = new Listeners();
  launchLink = null;
}
