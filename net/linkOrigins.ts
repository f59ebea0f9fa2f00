// What a feature has to know of the maker of a link before it acts on one.
import { isOwnLink } from "@/platform/links/linkRules";
import type { Link, Origin } from "@/platform/links/links";
import { cleanOutsideLink, DEEPEST } from "./cleanOutsideLink";
import { isTrustedAddress } from "./isTrustedAddress";
import { decode, parseWebAddress, readWebAddress } from "./webAddress";

/** Such a link doesn't come from a page that the customer sees. */
export const isFromOutside = (origin: Origin = "outside"): boolean => origin === "outside" || origin === "push";

/** A stranger's link can't sign out, accept terms, or have tokens sent to addresses that it names. */
export const isUntrusted = (origin?: Origin): boolean => origin === "foreign" || isFromOutside(origin);

/** Nobody knows who has written such a link, so it can't bring words of its own into the app's mouth or the customer's. */
export const isAnonymous = (origin?: Origin): boolean => isUntrusted(origin) && origin !== "push";

/** What others made may open screens and run nothing. */
export const cleanLink = ({ url, origin }: Link): Link => ({
  url: isUntrusted(origin) ? cleanOutsideLink(url) : url,
  origin,
});

/**
 * The address, if the phone's browser has to open it. Within the app, and under a title of the link's choice, anybody's
 * page or document could pass for one of ours.
 */
export function browserAddress(text = "", origin?: Origin): string | undefined {
  const address = readWebAddress(text)?.href;
  return address && isFromOutside(origin) && !isTrustedAddress(address) ? address : undefined;
}

/** Whether it is the address of a page that isn't trusted, or holds one or a link of the app in a value, however deep. */
function leadsElsewhere(text: string, depth = 0): boolean {
  if (depth > DEEPEST || (parseWebAddress(text) && !isTrustedAddress(text))) return true;
  return text.split(/[?&]/).some((part, index) => {
    const value = decode(part.slice(part.indexOf("=") + 1));
    return value !== text && ((index > 0 && isOwnLink(value)) || leadsElsewhere(value, depth + 1));
  });
}

/**
 * The origin of what a configured template makes of a link. A stranger's link has been cleaned; the template's styles
 * and headers are the insurer's, and stay. Where a stranger names himself where it leads, it remains a stranger's: the
 * template mustn't carry his page into the app, nor open his link as its own.
 */
export function configuredOrigin(link: string, origin: Origin = "outside"): Origin {
  return isUntrusted(origin) && !leadsElsewhere(link) ? "page" : origin;
}
