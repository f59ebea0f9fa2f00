import { objToFormUrlEncoded } from "@/net/formUrlEncoded";
import type { SelectedPolicy } from "./definition";

export interface HealsTokens {
  accessToken?: string;
  idToken?: string;
  refreshToken?: string;
}

/** What the partner's site is told: who comes, from which policy, and where he wants to go. */
export function entryForm(tokens: HealsTokens, page: string, policy: SelectedPolicy, language: string): string {
  const lang = language === "zh" ? "ZH" : "EN";
  return objToFormUrlEncoded({
    accessToken: tokens.accessToken ?? "",
    idToken: tokens.idToken ?? "",
    refreshToken: tokens.refreshToken ?? "",
    redirectPath: `${page}${page.includes("?") ? "&" : "?"}language=${lang}`,
    policyDetails: {
      policyNumber: (policy.policyNumber ?? "").slice(0, 6),
      certNumber: policy.certificateNumber ?? "",
      dependentNumber: policy.dependentNo ?? "",
    },
    language: lang,
  });
}
