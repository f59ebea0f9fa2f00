// What the app reports leaves the phone, and texts such as addresses and failures may hold what opens an account.

export const HIDDEN = "XXX";

const NAMES = "token|api[-_]?key|passw(?:or)?d|passcode|secret|jwt|authorization|session[-_]?id|x-jovhk-code";
/** As it stands, encoded for an address, or within a JSON text that is itself quoted. */
const EQUALS = `(?:\\\\*["'])?\\s*(?:[=:]|%(?:25)*3[AD])\\s*(?:\\\\*["'])?(?:(?:Bearer|Basic)\\s+)?`;
const VALUE = `(?:(?!%(?:25)*26)[^\\s&#"'\\\\,;)}\\]])+`;

const NAMED = new RegExp(`((?:${NAMES})${EQUALS})${VALUE}`, "gi");
/** Failures have codes too. One in the query of an address signs somebody in. */
const CODE = new RegExp(`((?:[?&#]|%(?:25)*(?:3F|26|23))code(?:=|%(?:25)*3D))${VALUE}`, "gi");
const SIGNED = /\beyJ[\w-]{10,}(?:\.[\w-]*)*/g;
const SECRET_NAME = new RegExp(`^code$|${NAMES}`, "i");

/** Whether a field of this name holds a secret, whatever it looks like. */
export const isSecretName = (name: string): boolean => SECRET_NAME.test(name);

/** Tokens, keys, codes and passwords become "XXX". */
export const withoutSecrets = (text: string): string =>
  text.replace(SIGNED, HIDDEN).replace(NAMED, `$1${HIDDEN}`).replace(CODE, `$1${HIDDEN}`);
