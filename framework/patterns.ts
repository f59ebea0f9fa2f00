// Lists of regular expressions come from the configuration and from web pages.

/** Whether one of the patterns is found anywhere in the text. One that is no regular expression finds nothing. */
export function matchesAny(patterns: readonly string[], text: string, flags = ""): boolean {
  return patterns.some((pattern) => {
    try {
      return new RegExp(pattern, flags).test(text);
    } catch {
      return false;
    }
  });
}
