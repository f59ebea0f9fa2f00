// Policy numbers stay on the phone.

/** Their shapes, as long as the server says nothing else. */
export const POLICY_NUMBERS = String.raw`([\d]{3}-[\d]{7})|([\d]{8}[A-Z]{2})|([A-Z]{2}[\d]{6})|([A-Z\d]{1}[\d]{7})`;

/** Each becomes a row of "X" of its length. What is no text comes back as it is. */
export function maskPN<T>(text: T, pattern: string): T | string {
  if (typeof text !== "string" || !pattern) return text;
  try {
    return text.replace(new RegExp(pattern, "g"), (number) => "X".repeat(number.length));
  } catch {
    // The server's pattern is none.
    return text;
  }
}
