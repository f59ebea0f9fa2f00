// Cleans links from other apps, push messages and untrusted pages, so that they can't run scripts in our pages or send
// the customer's data away. Such parts may be hidden in links within links, encoded several times.
import { isTrustedAddress } from "./isTrustedAddress";
import { decode } from "./webAddress";

/** Keys for scripts and styles, for requests in the customer's name, and keys of the form `<key>:<operation>`. */
const FORBIDDEN_KEY = /^(injectJs|injectCss|method|requestBody|leadFormOptionsMap)$|^headers\.|^[^:\s]+:\w/;
const PLACEHOLDER = /\$\{([^{}]*)\}/g;
/** Placeholders that the app replaces with the customer's data. */
const CUSTOMER_DATA_NAME = /jovId|deviceId|token|jwt/i;
/**
 * Matches web addresses. Their host contains a dot, or is localhost. A link such as "https://vimo-webview?…" opens a
 * feature instead.
 */
const WEB_ADDRESS = /^https?:\/\/([^/?#]*\.|localhost([:/?#]|$))/i;
/** Matches an address inside another address. A trusted page might send the customer's data on to it. */
const INNER_ADDRESS = /[a-z]:|\/\/|\\/i;
/** The maximum depth of links within links. No real link has so many levels. */
export const MAX_LINK_DEPTH = 10;

function decodeFully(text: string): string {
  let decoded = text;
  for (let times = 0; times < MAX_LINK_DEPTH && decoded.includes("%"); times++) decoded = decode(decoded);
  return decoded;
}

const removeSecrets = (text: string) =>
  text.replace(PLACEHOLDER, (placeholder, name: string) => (CUSTOMER_DATA_NAME.test(name) ? "" : placeholder));

function withoutPlaceholders(text: string): string {
  const rest = removeSecrets(text);
  const decoded = decodeFully(rest);
  // A placeholder that only appears after decoding was hidden on purpose.
  return removeSecrets(decoded) === decoded ? rest : "";
}

function mayHavePlaceholders(address: string): boolean {
  if (!isTrustedAddress(address)) return false;
  const { pathname, search, hash } = new URL(address);
  return !INNER_ADDRESS.test(decodeFully(pathname + search + hash));
}

function cleanValue(value: string, depth: number): string {
  if (depth > MAX_LINK_DEPTH) return "";
  if (!WEB_ADDRESS.test(value)) return cleanLink(value, depth);
  return mayHavePlaceholders(value) ? value : withoutPlaceholders(value);
}

function cleanPath(path: string, depth: number): string {
  const decoded = decode(path);
  if (decoded === path) return withoutPlaceholders(path);
  const cleaned = cleanValue(decoded, depth + 1);
  return cleaned === decoded ? path : encodeURIComponent(cleaned);
}

interface Pair {
  /** The key as it's written in the link, with its "=". */
  keyText: string;
  valueText: string;
  key: string;
  value: string;
}

function readPair(text: string): Pair {
  const [, keyText = "", valueText = ""] = /^([^=]*=)?(.*)$/s.exec(text) ?? [];
  return {
    keyText,
    valueText,
    key: decodeFully(keyText.slice(0, -1)),
    value: decode(valueText.replaceAll("+", " ")),
  };
}

function cleanLink(link: string, depth: number): string {
  const start = link.search(/[?&]/);
  if (start < 0) return cleanPath(link, depth);

  const seen = new Set<string>();
  const pairs: string[] = [];
  for (const text of link.slice(start + 1).split("&")) {
    const { keyText, valueText, key, value } = readPair(text);
    if (FORBIDDEN_KEY.test(key)) continue;
    // Features may join the values of a repeated key. A placeholder in the second value would then go to the host in
    // the first.
    const safe = seen.has(key) ? withoutPlaceholders(value) : value;
    seen.add(key);
    const cleaned = cleanValue(safe, depth + 1);
    pairs.push(withoutPlaceholders(keyText) + (cleaned === value ? valueText : encodeURIComponent(cleaned)));
  }
  const path = cleanPath(link.slice(0, start), depth);
  return pairs.length > 0 ? `${path}${link[start]}${pairs.join("&")}` : path;
}

/** Returns harmless links unchanged. Web addresses keep all their keys, since the app doesn't read their queries. */
export function cleanUntrustedLink(link: string): string {
  const isBroken = /[\ud800-\udfff]/u.test(link);
  return isBroken ? "" : cleanValue(link, 0);
}
