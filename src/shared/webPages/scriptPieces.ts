// Pieces of the scripts that run in pages.

/** A value as a piece of script, wherever the script stands: none of its characters can end the literal. */
export const literal = (value: unknown): string =>
  (JSON.stringify(value) ?? "undefined")
    .replaceAll("<", "\\u003c")
    .replaceAll("\u2028", "\\u2028")
    .replaceAll("\u2029", "\\u2029");

/**
 * The script runs only in a page of this address's origin. The web view may hold another page by then, or one that
 * only frames the page that asked. What the test reads can't be forged by a page.
 */
export function onlyAt(pageUrl: string, script: string): string {
  return `if (location.origin === ${literal(new URL(pageUrl).origin)}) { ${script} }`;
}
