import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { Policy } from "./policyLists";

/** Categories of group and health policies can be read, those of all others are codes. */
const namedByCategory = /^(DOD|G4HK)/;

export function policyTitle({ policyName, policyCategory = "", entityCode = "" }: Policy, language: string): string {
  const name = resolveMultiLangStringByLang(policyName, language);
  return name || (namedByCategory.test(entityCode) ? policyCategory : "");
}
