/** The list of keys. No encoded key can equal it: there, underscores come in pairs. */
export const INDEX_KEY = "_index";

/** Phones take only letters, digits, ".", "-" and "_" in the keys of secrets. Different keys stay different. */
export const encodeKey = (key: string): string =>
  key.replace(/[^A-Za-z0-9.-]/g, (character) => `_${character.charCodeAt(0).toString(16)}_`);
