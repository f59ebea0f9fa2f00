const pair = (key: string, value: unknown) => `${key}=${encodeURIComponent(String(value))}`;

function pairs(key: string, value: unknown): string[] {
  const name = encodeURIComponent(key);
  if (typeof value === "string" || typeof value === "number") return [pair(name, value)];
  return Object.entries(value ?? {}).map(([sub, item]) => pair(`${name}[${sub}]`, item));
}

/** Form encoding in which a record or list gives one pair per entry, `key[sub]=value`, and an empty one none. */
export const objToFormUrlEncoded = (record: object): string =>
  Object.entries(record)
    .flatMap(([key, value]) => pairs(key, value))
    .join("&");

/** Form encoding of a flat record. */
export const objectToParams = (record: object): string =>
  Object.entries(record)
    .map(([key, value]) => pair(encodeURIComponent(key), value))
    .join("&");
