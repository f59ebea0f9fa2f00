// Links that another app, a push message or a foreign page made run nothing in our pages and carry nothing of the
// customer away. Here such a link loses what could do that, wherever it hides:
// links carry further links in their values, at times encoded more than once.
import { isTrustedAddress } from "./isTrustedAddress";
import { decode } from "./webAddress";

/** Scripts and styles for the page, requests made in the customer's name, and keys of the form `<key>:<operation>`. */
const FORBIDDEN_KEY = /^(injectJs|injectCss|method|requestBody|leadFormOptionsMap)$|^headers\.|^[^:\s]+:\w/;
const PLACEHOLDER = /\$\{([^{}]*)\}/g;
/** What the app fills in that is the customer's. */
const SECRET_NAME = /jovId|deviceId|token|jwt/i;
/** A name without a dot is no host on the web: "https://vimo-webview?…" would reach a feature. */
const WEB_ADDRESS = /^https?:\/\/([^/?#]*\.|localhost([:/?#]|$))/i;
/** Pages hand on what they get to an address in their own query. */
const LEADS_ON = /[a-z]:|\/\/|\\/i;
/** No real link nests this deep. */
export const DEEPEST = 10;

function decodeFully(text: string): string {
  let decoded = text;
  for (let times = 0; times < DEEPEST && decoded.includes("%"); times++) decoded = decode(decoded);
  return decoded;
}

const strip = (text: string) =>
  text.replace(PLACEHOLDER, (placeholder, name: string) => (SECRET_NAME.test(name) ? "" : placeholder));

function withoutPlaceholders(text: string): string {
  const rest = strip(text);
  const open = decodeFully(rest);
  // What still holds one was built to get past here.
  return strip(open) === open ? rest : "";
}

function mayHavePlaceholders(address: string): boolean {
  if (!isTrustedAddress(address)) return false;
  const { pathname, search, hash } = new URL(address);
  return !LEADS_ON.test(decodeFully(pathname + search + hash));
}

function cleanValue(value: string, depth: number): string {
  if (depth > DEEPEST) return "";
  if (!WEB_ADDRESS.test(value)) return cleanLink(value, depth);
  return mayHavePlaceholders(value) ? value : withoutPlaceholders(value);
}

function cleanPath(path: string, depth: number): string {
  const open = decode(path);
  if (open === path) return withoutPlaceholders(path);
  const cleaned = cleanValue(open, depth + 1);
  return cleaned === open ? path : encodeURIComponent(cleaned);
}

interface Pair {
  /** As it stands in the link, with its "=". */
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
    // Values of one key may be joined: what the second holds would go to the host of the first.
    const safe = seen.has(key) ? withoutPlaceholders(value) : value;
    seen.add(key);
    const cleaned = cleanValue(safe, depth + 1);
    pairs.push(withoutPlaceholders(keyText) + (cleaned === value ? valueText : encodeURIComponent(cleaned)));
  }
  const path = cleanPath(link.slice(0, start), depth);
  return pairs.length > 0 ? `${path}${link[start]}${pairs.join("&")}` : path;
}

/** A link that holds nothing of the kind comes back unchanged, and so does a web address, whose query isn't ours. */
export function cleanOutsideLink(link: string): string {
  const broken = /[\ud800-\udfff]/u.test(link);
  return broken ? "" : cleanValue(link, 0);
}
