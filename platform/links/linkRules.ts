// What phone and browser have in common about links: which are the app's own, which are refused,
// and how they reach the app.
import Constants from "expo-constants";
import { buildSetting } from "../device/buildSettings";
import { Listeners } from "../listeners";
import type { Link } from "./links";

const REFUSED = ["javascript", "data", "file"];

/** In lower case, "" when there is none. */
export const schemeOf = (url: string): string => /^([a-z][a-z0-9+.-]*):/i.exec(url)?.[1]?.toLowerCase() ?? "";

export function isOwnLink(url: string): boolean {
  const own = [Constants.expoConfig?.scheme ?? []].flat();
  return own.includes(schemeOf(url));
}

/** What a page can show. "about:", "blob:" and "data:" are pages that a page makes itself. */
export const isForPage = (url: string): boolean => /^(https?|about|blob|data):/i.test(url);

/**
 * Phones show no page that others could read on its way. Nearly every site has it at "https:", too. Those at numbers and
 * ports are a developer's own.
 */
export const toHttps = (url: string): string => url.replace(/^http:(?=\/\/[^/?#:]+\.[a-z]+([/?#]|$))/i, "https:");

/** Whether a link may leave the app at all. */
export const isOpenable = (url: string): boolean => schemeOf(url) !== "" && !REFUSED.includes(schemeOf(url));

/** Web addresses on the domain of the insurer's dynamic links, which have a road of their own. */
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
let launching: Link | null = null;

// Always on a later turn: nobody is interrupted by what their own link sets off.
function deliverLaunching(): void {
  setTimeout(() => {
    if (!launching || listeners.isEmpty) return;
    const link = launching;
    launching = null;
    listeners.call(link);
  }, 0);
}

/** Without a listener the link is dropped. */
export function deliver(link: Link): void {
  const present = listeners;
  setTimeout(() => present.call(link), 0);
}

/** The link that launched the app waits for the first listener. */
export function launchedBy(url: string): void {
  launching = { url, origin: "outside" };
  deliverLaunching();
}

export function addLinkListener(handler: (link: Link) => void): () => void {
  const stop = listeners.add(handler);
  deliverLaunching();
  return stop;
}

export function forgetLinks(): void {
  listeners = new Listeners();
  launching = null;
}
