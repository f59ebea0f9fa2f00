import { mapValues } from "es-toolkit/object/mapValues";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { deepLinkFormat, type LinkTemplate } from "./deepLinkFormat";
import { fillAddress } from "./fillAddress";
import type { Variables } from "./stringFormatter";

const WEB_ADDRESS = /^https?:/i;

/** Wherever a query value is a web address: alone, in a list, or as the text of a language. */
function withFilledAddresses(value: unknown, values: Variables): unknown {
  if (typeof value === "string") return WEB_ADDRESS.test(value) ? fillAddress(value, values) : value;
  if (Array.isArray(value)) return value.map((item) => withFilledAddresses(item, values));
  return isPlainObject(value) ? mapValues(value, (item) => withFilledAddresses(item, values)) : value;
}

/**
 * A configured link with values from elsewhere. In a web address each is encoded, so that none can change where it
 * leads or what it asks for; all other texts take them as they are.
 */
export function fillDeepLink(
  link: string | LinkTemplate | null | undefined,
  language: string,
  values: Variables,
): string {
  if (!link || typeof link === "string") return link ?? "";
  const query = withFilledAddresses(link.query, values) as LinkTemplate["query"];
  return deepLinkFormat({ ...link, query }, language, values);
}
