export type Variables = Readonly<Record<string, unknown>>;

/**
 * Fills each `${name}` of a text that has a variable. One without a value becomes the empty text.
 * Variables are filled one after the other, so a value may bring the placeholder of a later one.
 * Secrets therefore go through `fillAddress`.
 */
export function stringFormatter(text: string, variables: Variables): string {
  return Object.entries(variables).reduce(
    (filled, [name, value]) => filled.replaceAll(`\${${name}}`, () => String(value ?? "")),
    text,
  );
}
