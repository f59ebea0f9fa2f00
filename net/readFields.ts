// Reads records from services. Drops fields of the wrong type, so that screens can rely on the others.
import { mapValues } from "es-toolkit/object/mapValues";
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { warnDevelopers } from "@/framework/warnDevelopers";
import type { MultiLanguageText } from "./multiLanguage";

type Reader<T> = (value: unknown) => T | undefined;
export type Readers<T> = { [Key in keyof T]?: Reader<T[Key]> };

/** Returns a text. Accepts numbers, too, and texts by language, of which it returns the English one. */
export function asText(value: unknown): string | undefined {
  if (typeof value === "string") return value;
  if (typeof value === "number") return String(value);
  return isPlainObject(value) && typeof value.en === "string" ? value.en : undefined;
}

/** Returns a list of texts. Accepts a single value, too, since some services send that instead of a list of one. */
export function asTexts(value: unknown): string[] | undefined {
  const items = [value].flat();
  const texts = items.flatMap((item) => asText(item) ?? []);
  return texts.length > 0 || items.length === 0 ? texts : undefined;
}

export function asTextPerLanguage(value: unknown): MultiLanguageText | undefined {
  if (!isPlainObject(value)) return asText(value);
  const texts = Object.entries(value).filter((entry): entry is [string, string] => typeof entry[1] === "string");
  return Object.fromEntries(texts);
}

function readField(key: string, value: unknown, readers: object): unknown {
  const table = readers as Readonly<Record<string, Reader<unknown> | undefined>>;
  const read = Object.hasOwn(table, key) ? table[key] : undefined;
  if (!read) return value;
  // Services send null for unknown values. Default values only replace undefined.
  if (value === null) return undefined;
  const field = read(value);
  if (field === undefined) {
    warnDevelopers(`The field "${key}" in a service's response has the wrong type: ${typeof value}`);
  }
  return field;
}

/** Fields without a reader stay as they are, unless they are null. */
export function readFields<T extends object>(record: object, readers: Readers<T>): T {
  const fields = Object.entries(record).map(([key, value]) => [key, readField(key, value, readers)]);
  const names = Object.keys(record);
  if (names.length > 0 && !names.some((name) => Object.hasOwn(readers, name))) {
    warnDevelopers(
      `A service's response has none of the fields ${Object.keys(readers).join(", ")}. It has ${names.join(", ")}`,
    );
  }
  return Object.fromEntries(fields.filter(([, value]) => value !== null && value !== undefined));
}

/**
 * Reads the settings that have a reader, and leaves the others unchanged. Keeps keys without a value, since they reset
 * the previous setting.
 */
export const asSettings =
  <T extends object>(readers: Readers<T>): Reader<T> =>
  (value) =>
    isPlainObject(value) ? (mapValues(value, (field, key) => readField(String(key), field, readers)) as T) : undefined;

export const asRecord =
  <T extends object>(readers: Readers<T>): Reader<T> =>
  (value) =>
    isPlainObject(value) ? readFields(value, readers) : undefined;

/** Skips entries that aren't records. Incomplete records keep their other fields. */
export const asRecords =
  <T extends object>(readers: Readers<T>): Reader<T[]> =>
  (value) =>
    Array.isArray(value) ? value.filter(isPlainObject).map((record) => readFields(record, readers)) : undefined;

/**
 * Returns one part of a service's response, since most services put all their data under one name. Warns developers if
 * it's missing: the response would look empty.
 */
export function replyPart(body: unknown, name: string): unknown {
  const parts = isPlainObject(body) ? body : {};
  if (Object.hasOwn(parts, name)) return parts[name];
  warnDevelopers(`A service's response has no "${name}". It has ${Object.keys(parts).join(", ") || "no fields"}`);
  return undefined;
}
