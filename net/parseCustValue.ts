/** A value of the customer-state store. Its writers URI-encode the JSON text, but not all of them do. */
export function parseCustValue(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return JSON.parse(decodeURI(text));
  }
}
