import { objToFormUrlEncoded } from "@/net/formUrlEncoded";
import type { SelectedPolicy } from "./definition";

export interface HealsTokens {
  accessToken?: string;
  idToken?: string;
  refreshToken?: string;
}

/** Returns the form that the partner's site gets: the customer's tokens, their policy, and the page to open. */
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
