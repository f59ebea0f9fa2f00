// What a web page tells the app by the addresses to which it goes on.
import { deepLinkParse } from "@/framework/deepLinkParse";
import { fillDeepLink } from "@/net/fillDeepLink";
import type { Origin } from "@/platform/links/links";
import { readTexts } from "@/src/utils/overlayLinks";

export interface UrlChangeMonitor {
  /** The page has answered when all of these have a value in an address. */
  monitorQuery: readonly string[];
  /** The page closes then. */
  isCloseWhenHitQuery: boolean;
  /** Opens then, with the answers in its places. */
  deepLink?: string;
  /** Who chose all this. */
  origin: Origin;
}

const QUERY = "urlChangeMonitor.monitorQuery";
const CLOSE = "urlChangeMonitor.isCloseWhenHitQuery";
const LINK = "urlChangeMonitor.deepLink";

/** Nothing when the link asks for none. */
export function readMonitor(url: string, origin: Origin): UrlChangeMonitor | undefined {
  const texts = readTexts(url, [QUERY, CLOSE, LINK]);
  const keys = texts[QUERY];
  if (!keys) return undefined;
  const isCloseWhenHitQuery = texts[CLOSE] === "true";
  return { monitorQuery: keys.split(";"), isCloseWhenHitQuery, deepLink: texts[LINK], origin };
}

export function isAnswer(address: string, { monitorQuery }: UrlChangeMonitor): boolean {
  const texts = readTexts(address, monitorQuery);
  return monitorQuery.every((key) => texts[key]);
}

/** The monitor's link with the answers. A title that the page sends doesn't replace the screen's. */
export function answerLink(deepLink: string, address: string, known: { deviceId: string; label?: string }): string {
  const { host, pathname, query } = deepLinkParse(deepLink);
  const { deviceId, label } = known;
  return fillDeepLink({ host, pathname, query }, "en", { deviceId, ...deepLinkParse(address).query, label });
}
