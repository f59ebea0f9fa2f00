// Masks policy numbers, which must not leave the phone in reports.

/** The built-in pattern. The server may configure another one. */
export const POLICY_NUMBER_PATTERN = String.raw`([\d]{3}-[\d]{7})|([\d]{8}[A-Z]{2})|([A-Z]{2}[\d]{6})|([A-Z\d]{1}[\d]{7})`;

/** Replaces each character of a policy number by "X". Returns values that aren't strings unchanged. */
export function maskPN<T>(text: T, pattern: string): T | string {
  if (typeof text !== "string" || !pattern) return text;
  try {
    return text.replace(new RegExp(pattern, "g"), (number) => "X".repeat(number.length));
  } catch {
    // The pattern from the server is invalid.
    return text;
  }
}
