/** Parses a value of the customer-state store. It's JSON, which most services and pages URI-encode, but not all. */
export function parseCustValue(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return JSON.parse(decodeURI(text));
  }
}
