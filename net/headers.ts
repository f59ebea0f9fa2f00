// Request headers as records. Names compare without regard to case.

export type Headers = Readonly<Record<string, string>>;

/** The later record wins, also with an empty value. */
export function mergeHeaders(...records: Headers[]): Headers {
  const merged = new Map<string, [name: string, value: string]>();
  for (const [name, value] of records.flatMap(Object.entries)) merged.set(name.toLowerCase(), [name, value]);
  return Object.fromEntries(merged.values());
}

/** The request headers that a link asks for: its query keys "headers.<name>". */
export function parseHeaders(query: Readonly<Record<string, unknown>>): Headers {
  const prefix = "headers.";
  const headers = Object.entries(query).filter(([key]) => key.startsWith(prefix));
  return Object.fromEntries(headers.map(([key, value]) => [key.slice(prefix.length), String(value)]));
}
