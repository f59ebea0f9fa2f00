// Builds the chat page's address, which tells the chat where the customer comes from.
import { toBase64 } from "@/platform/crypto/base64";

/**
 * Returns the text in Base64. Encodes it as UTF-8 first, since screen paths and error codes may contain any character.
 */
export const encodeText = (text: string): string => toBase64(new TextEncoder().encode(text));

const toBase64Url = (text = ""): string =>
  encodeText(text).replaceAll("+", "-").replaceAll("/", "_").replaceAll("=", "");

export interface ChatVisit {
  buildNumber: string;
  /** The path of the previous screen. */
  cameFrom: string;
  source?: string;
  channel?: string;
  errorCode?: string;
}

/** Returns "" if the chat has no address in the customer's language. */
export function chatAddress(template: string, visit: ChatVisit): string {
  if (!template) return "";
  const { buildNumber, cameFrom, source, channel, errorCode } = visit;
  const values = { source, channel, error_code: toBase64Url(errorCode), page_id: toBase64Url(cameFrom) };
  const query = Object.entries(values)
    .flatMap(([key, value]) => (value ? [`${key}=${encodeURIComponent(value)}`] : []))
    .join("&");
  const address = template.replaceAll("${buildNumber}", () => buildNumber);
  return `${address}${address.includes("?") ? "&" : "?"}${query}`;
}
