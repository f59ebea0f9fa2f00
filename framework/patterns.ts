// Lists of regular expressions come from the configuration and from web pages.

/**
 * Whether one of the patterns is found anywhere in the text. One that is no regular expression finds nothing, and a
 * single one may come without a list.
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
