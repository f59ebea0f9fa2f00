type Item = Readonly<Record<string, unknown>>;

function matches(value: unknown, expected: unknown): boolean {
  if (typeof value === "string" && typeof expected === "string") return new RegExp(expected).test(value);
  return Boolean(value) && value === expected;
}

/** The items whose fields match every entry of the filter: texts by pattern, anything else by value. */
export function filterByRegex<T extends object>(
  items: readonly T[] | Readonly<Record<string, T>>,
  filter?: Item | null,
): T[] {
  const expected = Object.entries(filter ?? {});
  return Object.values(items).filter((item) => expected.every(([key, value]) => matches((item as Item)[key], value)));
}
