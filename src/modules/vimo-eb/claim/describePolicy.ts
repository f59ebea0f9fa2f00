import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { ClaimedPolicy } from "@/src/shared/policies/group/claimTypes";
import "@/src/shared/policies/group/texts";

/** Returns the policy's name with its numbers: a customer may have several policies of the same name. */
export function describePolicy(claimed: ClaimedPolicy): string {
  const { policyName, policyCategory = "", policyNumber = "", certificateNumber = "" } = claimed;
  const name = resolveMultiLangStringByLang(policyName, getLanguage(store.getState())) || policyCategory;
  const policy = t("UI_VIMO_EB_DOCUMENT_POLICYNO") + policyNumber;
  const certificate = t("UI_VIMO_EB_DOCUMENT_CERTIFICATENO") + certificateNumber;
  return `${name} ${policy}\u00a0\u00a0\u00a0 ${certificate}`;
}
