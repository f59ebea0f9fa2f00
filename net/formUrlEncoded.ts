const pair = (key: string, value: unknown) => `${key}=${encodeURIComponent(String(value))}`;

function pairs(key: string, value: unknown): string[] {
  const name = encodeURIComponent(key);
  if (typeof value === "string" || typeof value === "number") return [pair(name, value)];
  return Object.entries(value ?? {}).map(([sub, item]) => pair(`${name}[${sub}]`, item));
}

/**
 * Encodes a record as a form. An inner record or list becomes one pair for each entry: `key[sub]=value`. Leaves out
 * booleans, null, undefined, and empty records and lists.
 */
export const objToFormUrlEncoded = (record: object): string =>
  Object.entries(record)
    .flatMap(([key, value]) => pairs(key, value))
    .join("&");

/** Encodes a flat record as a form. */
export const objectToParams = (record: object): string =>
  Object.entries(record)
    .map(([key, value]) => pair(encodeURIComponent(key), value))
    .join("&");
