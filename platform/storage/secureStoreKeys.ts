/**
 * The key of the item that lists all keys. No encoded key can equal it, because encoded keys have an even number of
 * underscores.
 */
export const INDEX_KEY = "_index";

/** Phones only allow letters, digits, ".", "-" and "_" in the keys of secrets. Different keys stay different. */
export const encodeKey = (key: string): string =>
  key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`);
