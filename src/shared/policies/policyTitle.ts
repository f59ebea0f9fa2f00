import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { Policy } from "./policyTypes";

/** Only group and health policies have categories that customers can read. Those of all others are codes. */
const namedByCategory = /^(DOD|G4HK)/;

export function policyTitle({ policyName, policyCategory = "", entityCode = "" }: Policy, language: string): string {
  const name = resolveMultiLangStringByLang(policyName, language);
  return name || (namedByCategory.test(entityCode) ? policyCategory : "");
}
