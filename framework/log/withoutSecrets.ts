// Removes secrets from texts that leave the phone. Addresses and errors may contain tokens and passwords.

export const HIDDEN = "XXX";

const NAMES = "token|api[-_]?key|passw(?:or)?d|passcode|secret|jwt|authorization|session[-_]?id|x-jovhk-code";
/** Matches what is between a name and its value, also in encoded addresses and in JSON within a quoted text. */
const EQUALS = `(?:\\\\*["'])?\\s*(?:[=:]|%(?:25)*3[AD])\\s*(?:\\\\*["'])?(?:(?:Bearer|Basic)\\s+)?`;
const VALUE = `(?:(?!%(?:25)*26)[^\\s&#"'\\\\,;)}\\]])+`;

const NAMED = new RegExp(`((?:${NAMES})${EQUALS})${VALUE}`, "gi");
/**
 * Matches the `code` parameter of an address, because a sign-in's code can be used like a password. Other codes, such
 * as those of errors, stay readable.
 */
const CODE = new RegExp(`((?:[?&#]|%(?:25)*(?:3F|26|23))code(?:=|%(?:25)*3D))${VALUE}`, "gi");
const SIGNED = /\beyJ[\w-]{10,}(?:\.[\w-]*)*/g;
const SECRET_NAME = new RegExp(`^code$|${NAMES}`, "i");

/** Returns true if the name suggests that the field's whole value is a secret. */
export const isSecretName = (name: string): boolean => SECRET_NAME.test(name);

/** Replaces tokens, keys, codes and passwords with "XXX". */
export const withoutSecrets = (text: string): string =>
  text.replace(SIGNED, HIDDEN).replace(NAMED, `$1${HIDDEN}`).replace(CODE, `$1${HIDDEN}`);
