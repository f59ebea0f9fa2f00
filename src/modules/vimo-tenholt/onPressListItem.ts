import { navigate } from "@/framework/navigation/navigationService";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { PolicyEntry, TenholtFeature } from "@/src/shared/policies/tenholt/types";
import { policyDetailsScreen, webViewScreen } from "./screens/screens";

/**
 * Returns the address of a service's page for a policy. Configured addresses may end with a placeholder for the policy
 * number, which is removed first.
 */
function pageOf(url: MultiLanguageText, language: string, policyNumber = ""): string {
  const address = resolveMultiLangStringByLang(url, language).replace(/\?policy_number=\$\{policyNumber\}/gi, "");
  if (!address) throw new Error("The service has no address");
  return `${address}${address.includes("?") ? "&" : "?"}policy_number=${encodeURIComponent(policyNumber)}`;
}

/**
 * Opens the service's web page for the first policy. If `featureId` is "policyDetails", opens the policy's details
 * instead.
 */
export function onPressListItem(
  componentId: string,
  data: readonly PolicyEntry[],
  featureId: string,
  features: readonly TenholtFeature[],
  language: string,
): void {
  for (const { id, type, url, label, isHideBottomTabs } of features) {
    if (id.toLowerCase() !== featureId || type !== "webview" || !url) continue;
    const webViewSource = { uri: pageOf(url, language, data[0]?.policyNumber) };
    const title = resolveMultiLangStringByLang(label, language);
    navigate(componentId, webViewScreen, title, { webViewSource, isHideBottomTabs });
  }
  if (featureId === "policyDetails") navigate(componentId, policyDetailsScreen, "", { data });
}
