// Finds the page of the content site that a link means, and decides which customer data it gets.
import { objectToParams } from "@/net/formUrlEncoded";
import { isTrustedAddress } from "@/net/isTrustedAddress";
import { parseWebAddress } from "@/net/webAddress";

interface Visitor {
  baseUrl: string;
  lang: string;
  token?: string;
  jovId?: string;
  ga4ClientId?: string;
}

const siteOf = ({ baseUrl, lang }: Visitor): string => baseUrl.replace("${language}", lang);

/** Returns true for the content site itself, but not for its subdomains. */
function isJovDomain(address: string, visitor: Visitor): boolean {
  const host = parseWebAddress(siteOf(visitor))?.hostname;
  return host !== undefined && isTrustedAddress(address, [host], { exact: true });
}

const isAbsolute = (url: string): boolean => /^[a-z][a-z0-9+.-]*:/i.test(url);

function pageOf(url: string, visitor: Visitor): string {
  if (isAbsolute(url)) return url;
  return `${siteOf(visitor)}${url.startsWith("/") ? "" : "/"}${url}`;
}

/**
 * Returns the page to load, or undefined if the link names none. The token is in a header of the first request only.
 */
export function getContentSource(url: string | undefined, visitor: Visitor) {
  const page = url ? parseWebAddress(pageOf(url, visitor)) : undefined;
  if (!page) return undefined;
  const isOwn = isJovDomain(page.href, visitor);
  const jovId = isOwn || isTrustedAddress(page.href) ? (visitor.jovId ?? "") : "";
  const tracking = objectToParams({ env: "app", jovId, ga4ClientId: visitor.ga4ClientId ?? "" });
  page.search = page.search ? `${page.search}&${tracking}` : tracking;
  return { uri: page.href, headers: isOwn && visitor.token ? { Authorization: `Bearer ${visitor.token}` } : undefined };
}
