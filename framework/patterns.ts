// Matches texts with regular expressions from the configuration and from web pages.

/**
 * Returns true if one of the patterns matches a part of the text. Invalid patterns match nothing. A single pattern
 * needs no list.
 */
export function matchesAny(patterns: string | readonly string[], text: string, flags = ""): boolean {
  return [patterns].flat().some((pattern) => {
    if (typeof pattern !== "string") return false;
    try {
      return new RegExp(pattern, flags).test(text);
    } catch {
      return false;
    }
  });
}
