// Some web pages ask the customer questions, and then open an address with the answers in its query. This file reads
// these answers.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { fillDeepLink } from "@/net/fillDeepLink";
import type { Origin } from "@/platform/links/links";
import { readLinkTexts } from "@/src/utils/overlayLinks";

export interface UrlChangeMonitor {
  /** The query keys of the page's answers. The page has answered when it opens an address with a value for each key. */
  monitorQuery: readonly string[];
  /** True if the page closes once it has answered. */
  isCloseWhenHitQuery: boolean;
  /** The link that opens once the page has answered. The answers replace its placeholders. */
  deepLink?: string;
  /** The origin of the link that contains these settings. */
  origin: Origin;
}

const QUERY = "urlChangeMonitor.monitorQuery";
const CLOSE = "urlChangeMonitor.isCloseWhenHitQuery";
const LINK = "urlChangeMonitor.deepLink";

/** Returns undefined if the link asks for no monitor. */
export function readMonitor(url: string, origin: Origin): UrlChangeMonitor | undefined {
  const texts = readLinkTexts(url, [QUERY, CLOSE, LINK]);
  const keys = texts[QUERY];
  if (!keys) return undefined;
  const isCloseWhenHitQuery = texts[CLOSE] === "true";
  return { monitorQuery: keys.split(";"), isCloseWhenHitQuery, deepLink: texts[LINK], origin };
}

export function hasAllAnswers(address: string, { monitorQuery }: UrlChangeMonitor): boolean {
  const texts = readLinkTexts(address, monitorQuery);
  return monitorQuery.every((key) => texts[key]);
}

/** Returns the monitor's link with the answers. Its `label` is the screen's title, even if the page sends one. */
export function fillAnswers(deepLink: string, address: string, known: { deviceId: string; label?: string }): string {
  const { host, pathname, query } = deepLinkParse(deepLink);
  const { deviceId, label } = known;
  return fillDeepLink({ host, pathname, query }, "en", { deviceId, ...deepLinkParse(address).query, label });
}
