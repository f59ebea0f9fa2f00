// Adds the app's parameters to the address that the web view loads.
import { matchesAny } from "@/framework/patterns";
import { readWebAddress } from "@/net/webAddress";

const extend = (address: string, parameter: string) => `${address}${address.includes("?") ? "&" : "?"}${parameter}`;

interface CorpWebRoutes {
  corpWebRouteWhiteListRegExp: readonly string[];
  corpWebRouteBlackListRegExp: readonly string[];
}

function isCorpWebRouteMatch(address: string, routes: CorpWebRoutes): boolean {
  if (!address || address.includes("platform=")) return false;
  return (
    matchesAny(routes.corpWebRouteWhiteListRegExp, address) && !matchesAny(routes.corpWebRouteBlackListRegExp, address)
  );
}

/** Tells the corporate site that its page is shown in the app. */
const corpWebRouteHandler = (address: string, routes: CorpWebRoutes): string =>
  isCorpWebRouteMatch(address, routes) ? extend(address, "platform=vimoapp") : address;

/**
 * Adds the app's analytics id, so that the page's analytics continue the app's. Returns undefined if the text isn't a
 * web address.
 */
function ga4UrlHandler(address: string, ga4ClientId: string): string | undefined {
  const url = readWebAddress(address);
  if (!url) return undefined;
  url.searchParams.delete("clientId");
  url.searchParams.set("ga4ClientId", ga4ClientId);
  return url.href;
}

export const pageAddress = (address: string, routes: CorpWebRoutes, ga4ClientId: string): string | undefined =>
  ga4UrlHandler(corpWebRouteHandler(address, routes), ga4ClientId);
