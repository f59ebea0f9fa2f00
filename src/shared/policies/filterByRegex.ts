type Item = Readonly<Record<string, unknown>>;

/** Texts match by pattern, anything else by value. */
function testOf([key, expected]: [string, unknown]): (item: Item) => boolean {
  if (typeof expected !== "string") return (item) => Boolean(item[key]) && item[key] === expected;
  const pattern = new RegExp(expected);
  return (item) => typeof item[key] === "string" && pattern.test(item[key]);
}

/** The items whose fields match every entry of the filter. Throws when one of its patterns is broken. */
export function filterByRegex<T extends object>(
  items: readonly T[] | Readonly<Record<string, T>>,
  filter?: Item | null,
): T[] {
  const tests = Object.entries(filter ?? {}).map(testOf);
  return Object.values(items).filter((item) => tests.every((matches) => matches(item as Item)));
}
