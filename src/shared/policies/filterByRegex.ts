type Item = Readonly<Record<string, unknown>>;

/**
 * Returns the test for one entry of the filter. A string is a regular expression. Other values must be equal, but
 * false, 0 and null never match.
 */
function testOf([key, expected]: [string, unknown]): (item: Item) => boolean {
  if (typeof expected !== "string") return (item) => Boolean(item[key]) && item[key] === expected;
  const pattern = new RegExp(expected);
  return (item) => typeof item[key] === "string" && pattern.test(item[key]);
}

/** Returns the items whose fields match all entries of the filter. Throws if a pattern is invalid. */
export function filterByRegex<T extends object>(
  items: readonly T[] | Readonly<Record<string, T>>,
  filter?: Item | null,
): T[] {
  const tests = Object.entries(filter ?? {}).map(testOf);
  return Object.values(items).filter((item) => tests.every((matches) => matches(item as Item)));
}
