// Helpers that build scripts for web pages.

/** Returns the value as a JavaScript literal. Escapes all characters that could end the script around it. */
export const literal = (value: unknown): string =>
  (JSON.stringify(value) ?? "undefined")
    .replaceAll("<", "\\u003c")
    .replaceAll("\u2028", "\\u2028")
    .replaceAll("\u2029", "\\u2029");

/**
 * Returns a script that runs only if the loaded page has the same origin as `pageUrl`. By now the web view may show
 * another page, or one that has the sender in a frame. Pages can't fake `location.origin`.
 */
export function onlyAt(pageUrl: string, script: string): string {
  return `if (location.origin === ${literal(new URL(pageUrl).origin)}) { ${script} }`;
}
