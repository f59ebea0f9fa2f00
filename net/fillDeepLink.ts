import { mapValues } from "es-toolkit/object/mapValues";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { deepLinkFormat, type LinkTemplate } from "./deepLinkFormat";
import { fillAddress } from "./fillAddress";
import type { Variables } from "./stringFormatter";

const WEB_ADDRESS = /^https?:/i;

/**
 * Fills in all web addresses in a query value. It may be an address itself, a list, or a record of texts by language.
 */
function withFilledAddresses(value: unknown, values: Variables): unknown {
  if (typeof value === "string") return WEB_ADDRESS.test(value) ? fillAddress(value, values) : value;
  if (Array.isArray(value)) return value.map((item) => withFilledAddresses(item, values));
  return isPlainObject(value) ? mapValues(value, (item) => withFilledAddresses(item, values)) : value;
}

/**
 * Fills values into a configured link. Returns a string unchanged. In web addresses the values are encoded, so that
 * they can't change the host or add parameters. Other texts get them as they are.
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
