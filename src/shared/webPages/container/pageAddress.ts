// The address that the web view loads: the link's own with what the app adds to it.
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

/** Tells the corporate site that its page shows in the app. */
const corpWebRouteHandler = (address: string, routes: CorpWebRoutes): string =>
  isCorpWebRouteMatch(address, routes) ? extend(address, "platform=vimoapp") : address;

/** Lets the page's analytics go on with the app's. Nothing for what is no web address. */
function ga4UrlHandler(address: string, ga4ClientId: string): string | undefined {
  const url = readWebAddress(address);
  if (!url) return undefined;
  url.searchParams.delete("clientId");
  url.searchParams.set("ga4ClientId", ga4ClientId);
  return url.href;
}

export const pageAddress = (address: string, routes: CorpWebRoutes, ga4ClientId: string): string | undefined =>
  ga4UrlHandler(corpWebRouteHandler(address, routes), ga4ClientId);
