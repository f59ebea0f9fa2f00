// Decides what a link may do, depending on its origin.
import { isOwnLink } from "@/platform/links/linkRules";
import type { Link, Origin } from "@/platform/links/links";
import { cleanUntrustedLink, MAX_LINK_DEPTH } from "./cleanUntrustedLink";
import { isTrustedAddress } from "./isTrustedAddress";
import { decode, parseWebAddress, readWebAddress } from "./webAddress";

/** Returns true for links that don't come from the app or a page in it. */
export const isFromOutside = (origin: Origin = "outside"): boolean => origin === "outside" || origin === "push";

/**
 * Returns true for links from untrusted pages and from outside the app. They must not sign out, accept terms, or choose
 * where tokens are sent.
 */
export const isUntrusted = (origin?: Origin): boolean => origin === "foreign" || isFromOutside(origin);

/**
 * Returns true for untrusted links, apart from push messages. Anybody may have written them, so never show their texts
 * in an alert or send them to the chat.
 */
export const isAnonymous = (origin?: Origin): boolean => isUntrusted(origin) && origin !== "push";

/** Removes scripts, and placeholders for the customer's data, from untrusted links. They may still open screens. */
export const cleanLink = ({ url, origin }: Link): Link => ({
  url: isUntrusted(origin) ? cleanUntrustedLink(url) : url,
  origin,
});

/**
 * Returns the address if it must open in the phone's browser: an untrusted page or document, in a link from outside the
 * app. Inside the app, with a title from the link, it could look like one of ours.
 */
export function browserAddress(text = "", origin?: Origin): string | undefined {
  const address = readWebAddress(text)?.href;
  return address && isFromOutside(origin) && !isTrustedAddress(address) ? address : undefined;
}

/**
 * Returns true if the text is the address of an untrusted page, or contains such an address or an app link in a value,
 * at any depth.
 */
function namesTarget(text: string, depth = 0): boolean {
  if (depth > MAX_LINK_DEPTH || (parseWebAddress(text) && !isTrustedAddress(text))) return true;
  return text.split(/[?&]/).some((part, index) => {
    const value = decode(part.slice(part.indexOf("=") + 1));
    return value !== text && ((index > 0 && isOwnLink(value)) || namesTarget(value, depth + 1));
  });
}

/**
 * Returns the origin for a link that a configured template has built from another link. Templates are the insurer's own
 * and may set styles and headers, which an untrusted origin would remove. So an untrusted origin becomes "page": the
 * other link has already been cleaned. The origin stays untrusted if the other link names an untrusted page or an app
 * link to open.
 */
export function configuredOrigin(link: string, origin: Origin = "outside"): Origin {
  return isUntrusted(origin) && !namesTarget(link) ? "page" : origin;
}
