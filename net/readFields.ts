// Reads records of services whose fields may be missing, or of another kind than agreed. Who draws them can rely on what
// is left.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import type { MultiLanguageText } from "./multiLanguage";

type Reader<T> = (value: unknown) => T | undefined;
export type Readers<T> = { [Key in keyof T]?: Reader<T[Key]> };

/** Also numbers, and the English one of several languages. */
export function asText(value: unknown): string | undefined {
  if (typeof value === "string") return value;
  if (typeof value === "number") return String(value);
  return isPlainObject(value) && typeof value.en === "string" ? value.en : undefined;
}

/** Some services send a list of one without the list. */
export const asTexts: Reader<string[]> = (value) => [value].flat().flatMap((item) => asText(item) ?? []);

export function asTextPerLanguage(value: unknown): MultiLanguageText | undefined {
  if (!isPlainObject(value)) return asText(value);
  const texts = Object.entries(value).filter((entry): entry is [string, string] => typeof entry[1] === "string");
  return Object.fromEntries(texts);
}

/** Fields without a reader stay as they are. Services write null for what they don't know. */
export function readFields<T extends object>(record: object, readers: Readers<T>): T {
  const table = readers as Readonly<Record<string, Reader<unknown> | undefined>>;
  const fields = Object.entries(record).map(([key, value]) => {
    const read = value !== null && Object.hasOwn(table, key) ? table[key] : undefined;
    return [key, read ? read(value) : value];
  });
  return Object.fromEntries(fields.filter(([, value]) => value !== null && value !== undefined));
}

/** One half record costs the others nothing. */
export const asRecords =
  <T extends object>(readers: Readers<T>): Reader<T[]> =>
  (value) =>
    Array.isArray(value) ? value.filter(isPlainObject).map((record) => readFields(record, readers)) : undefined;
