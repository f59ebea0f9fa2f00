// Parses app links. The standard `URL` can't: in the app's own scheme, it keeps upper-case hosts, and it rejects links
// without a scheme. Both are common here.

export type QueryValue = string | string[];

export interface DeepLinkParts {
  host: string;
  pathname: string;
  query: Record<string, QueryValue>;
}

const decode = (text: string): string => decodeURIComponent(text.replaceAll("+", " "));

/** Returns the query's parameters. If a key occurs several times, its value is a list. */
function parseQuery(text: string): Record<string, QueryValue> {
  const values = new Map<string, QueryValue>();
  for (const pair of text.split("&")) {
    if (!pair) continue;
    const at = pair.indexOf("=");
    const key = decode(at < 0 ? pair : pair.slice(0, at));
    const value = at < 0 ? "" : decode(pair.slice(at + 1));
    const earlier = values.get(key);
    values.set(key, earlier === undefined ? value : [earlier, value].flat());
  }
  return Object.fromEntries(values);
}

/**
 * Returns empty parts if the query can't be decoded, such as "?a=%". A text without a scheme becomes the `pathname`.
 */
export function deepLinkParse(text: string | null | undefined): DeepLinkParts {
  const [, address = "", queryText = ""] = /^([^?#]*)(?:\?([^#]*))?/.exec(text ?? "") ?? [];
  try {
    const query = parseQuery(queryText);
    const schemeEnd = address.indexOf("://");
    if (schemeEnd < 0) return { host: "", pathname: address, query };
    const rest = address.slice(schemeEnd + 3);
    const slash = rest.indexOf("/");
    const host = slash < 0 ? rest : rest.slice(0, slash);
    return { host: host.toLowerCase(), pathname: slash < 0 ? "" : rest.slice(slash), query };
  } catch {
    return { host: "", pathname: "", query: {} };
  }
}
