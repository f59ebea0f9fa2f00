// Removes secrets and policy numbers from reports. All reports pass through here before they leave the phone.
import { isPlainObject } from "es-toolkit/predicate/isPlainObject";
import { HIDDEN, isSecretName, withoutSecrets } from "@/framework/log/withoutSecrets";
import { maskPN } from "./maskPN";

/**
 * URL escapes. `cleanReportText` splits texts at them. Otherwise, the "D" in "%3D12345678" would count as the first
 * character of a policy number.
 */
const ESCAPE = /(%(?:25)*[\da-f]{2})/i;

export const cleanReportText = (text: string, pattern: string): string =>
  withoutSecrets(text)
    .split(ESCAPE)
    .map((part) => maskPN(part, pattern))
    .join("");

/** Removes secrets and masks policy numbers in texts, also within records and lists. */
export function cleanReport(value: unknown, pattern: string, name = ""): unknown {
  if (typeof value === "string") return isSecretName(name) ? HIDDEN : cleanReportText(value, pattern);
  if (Array.isArray(value)) return value.map((entry) => cleanReport(entry, pattern, name));
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([key, entry]) => [key, cleanReport(entry, pattern, key)]));
}
