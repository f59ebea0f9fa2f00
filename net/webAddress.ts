// Small questions about addresses, as texts.

export const isWebUrl = (text: string): boolean => /^https?:\/\//.test(text);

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
