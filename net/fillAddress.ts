import { warnDevelopers } from "@/framework/warnDevelopers";
import { isTrustedAddress } from "./isTrustedAddress";
import type { Variables } from "./stringFormatter";

const PLACEHOLDER = /\$\{([^{}]+)\}/g;
const isToken = (name: string) => /token|jwt/i.test(name);

const fill = (template: string, values: Variables) =>
  template.replace(PLACEHOLDER, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? encodeURIComponent(String(values[name] ?? "")) : placeholder,
  );

/**
 * Fills in the placeholders `${name}` of a web address, with URI-encoded values. Only trusted hosts get tokens, other
 * hosts get "" instead. All hosts get the other values.
 */
export function fillAddress(template: string, values: Variables): string {
  const address = fill(template, values);
  if (isTrustedAddress(address)) return address;
  if (Object.keys(values).some((name) => isToken(name) && template.includes(`\${${name}}`))) {
    warnDevelopers(`The host isn't trusted, so it gets no token: ${template.split("?")[0]}`);
  }
  const withoutTokens = Object.entries(values).map(([name, value]) => [name, isToken(name) ? "" : value]);
  return fill(template, Object.fromEntries(withoutTokens));
}
