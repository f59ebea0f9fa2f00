export type Variables = Readonly<Record<string, unknown>>;

/** More than any value needs. A link can bring values that multiply one another, and its length alone says nothing. */
const MAX_ADDED = 100_000;

/**
 * Fills each `${name}` of a text that has a variable. One without a value becomes the empty text.
 * Variables are filled one after the other, so a value may bring the placeholder of a later one.
 * Secrets therefore go through `fillAddress`. What would make the text far too long is left out.
 */
export function stringFormatter(text: string, variables: Variables): string {
  const longest = text.length + MAX_ADDED;
  return Object.entries(variables).reduce((filled, [name, value]) => {
    const parts = filled.split(`\${${name}}`);
    const inserted = String(value ?? "");
    const isTooLong = filled.length + (parts.length - 1) * inserted.length > longest;
    return parts.join(isTooLong ? "" : inserted);
  }, text);
}
