import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { Policy } from "@/src/utils/policyLists";

export const policyTitle = ({ policyName, policyCategory = "" }: Policy, language: string): string =>
  resolveMultiLangStringByLang(policyName, language) || policyCategory;
