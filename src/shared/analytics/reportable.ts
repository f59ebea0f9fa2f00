// What customers do is reported, who they are and what they own isn't: all reports pass here before they leave the
// phone.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { HIDDEN, isSecretName, withoutSecrets } from "@/framework/log/withoutSecrets";
import { maskPN } from "./maskPN";

/** In an address the end of an escape, as in "%3D12345678", would pass for the first digit of a policy number. */
const ESCAPE = /(%(?:25)*[\da-f]{2})/i;

export const reportableText = (text: string, pattern: string): string =>
  withoutSecrets(text)
    .split(ESCAPE)
    .map((part) => maskPN(part, pattern))
    .join("");

/** Texts without secrets and with their policy numbers masked, also those within records and lists. */
export function reportable(value: unknown, pattern: string, name = ""): unknown {
  if (typeof value === "string") return isSecretName(name) ? HIDDEN : reportableText(value, pattern);
  if (Array.isArray(value)) return value.map((entry) => reportable(entry, pattern, name));
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, reportable(entry, pattern, key)]));
}
