export type Variables = Readonly<Record<string, unknown>>;

/**
 * The maximum number of characters that values may add. Without it, a short text could grow without limit, because a
 * link's values may contain each other's placeholders.
 */
const MAX_ADDED = 100_000;

/**
 * Replaces each `${name}` that has a variable. A variable without a value becomes "". Variables are replaced one after
 * the other, so a value can contain the placeholder of a later one: use `fillAddress` for secrets. Leaves out values
 * that would make the text far too long.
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
