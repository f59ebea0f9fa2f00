// Reads and decodes web addresses.

export const isWebUrl = (text: string): boolean => /^https?:\/\//.test(text);

/**
 * Like `decodeURIComponent`, but never throws. If an escape sequence is broken, it only decodes those of ASCII
 * characters. Servers work like this, too.
 */
export function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text.replace(/%([0-7][0-9a-f])/gi, (_, code: string) => String.fromCharCode(Number.parseInt(code, 16)));
  }
}

/**
 * Returns undefined if the text isn't a web address. Accepts unusual characters, as web views do. A regular expression
 * would miss such addresses.
 */
export function parseWebAddress(text: string): URL | undefined {
  try {
    const url = new URL(text);
    return /^https?:$/.test(url.protocol) ? url : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Returns the address in a link's value, which may be encoded once too often. Never decodes a valid address, since that
 * would break the values in its query.
 */
export const readWebAddress = (text: string): URL | undefined => parseWebAddress(text) ?? parseWebAddress(decode(text));

/** The part of the address before a document's name. Services require the customer's token for such documents. */
const DOCUMENTS = "generic/documents/";

export const isGenericDocuments = (url: string): boolean => url.includes(DOCUMENTS);

/**
 * Encodes a document's name, which can contain any character. Addresses that contain an entry of `skipList` are already
 * encoded.
 */
export function encodeUrlIfNeed(url: string, skipList: readonly string[] = []): string {
  const at = url.indexOf(DOCUMENTS);
  if (at < 0 || skipList.some((entry) => url.includes(entry))) return url;
  const name = at + DOCUMENTS.length;
  return url.slice(0, name) + encodeURIComponent(url.slice(name));
}
