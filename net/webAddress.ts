// Small questions about addresses, as texts.

export const isWebUrl = (text: string): boolean => /^https?:\/\//.test(text);

/** One broken escape doesn't hide the others: servers are less strict than `decodeURIComponent`. */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text.replace(/%([0-7][0-9a-f])/gi, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)));
  }
}

/** Forgives odd letters as the web view does, where a pattern would trip over them. */
export function parseWebAddress(text: string): URL | undefined {
  try {
    const url = new URL(text);
    return /^https?:$/.test(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

/**
 * The address in a link's value, which may be encoded once too often. What is an address already is never decoded:
 * that would break the values in its query.
 */
export const readWebAddress = (text: string): URL | undefined => parseWebAddress(text) ?? parseWebAddress(decode(text));

/** What stands before a document's name. Services ask for the customer's token behind it. */
const DOCUMENTS = "generic/documents/";

export const isGenericDocuments = (url: string): boolean => url.includes(DOCUMENTS);

/** Encodes the name of a document, which may hold anything. `skipList` names addresses that are encoded already. */
export function encodeUrlIfNeed(url: string, skipList: readonly string[] = []): string {
  const at = url.indexOf(DOCUMENTS);
  if (at < 0 || skipList.some((entry) => url.includes(entry))) return url;
  const name = at + DOCUMENTS.length;
  return url.slice(0, name) + encodeURIComponent(url.slice(name));
}
