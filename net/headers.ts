// Request headers as records. Names aren't case-sensitive.

export type Headers = Readonly<Record<string, string>>;

/** Headers of later records replace earlier ones, even with an empty value. */
export function mergeHeaders(...records: Headers[]): Headers {
  const merged = new Map<string, [name: string, value: string]>();
  for (const [name, value] of records.flatMap(Object.entries)) merged.set(name.toLowerCase(), [name, value]);
  return Object.fromEntries(merged.values());
}

/** Returns the request headers that a link sets with query keys like "headers.<name>". */
export function parseHeaders(query: Readonly<Record<string, unknown>>): Headers {
  const prefix = "headers.";
  const headers = Object.entries(query).filter(([key]) => key.startsWith(prefix));
  return Object.fromEntries(headers.map(([key, value]) => [key.slice(prefix.length), String(value)]));
}
