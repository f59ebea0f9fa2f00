// Reports banners to analytics, together with the company whose policy the customer has selected. Reports nothing if
// they haven't selected one.
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { trackClickBanner } from "@/src/shared/analytics/actions/analyticsEvents";
import type { PrivilegesBanner } from "@/src/shared/offers/privilegesTypes";
import { getSelectedPolicyEntityCode } from "@/src/shared/offers/selectors";
import type { DetailsPage } from "./page";

export function reportBanner(
  { moduleName, screenId, path, source }: DetailsPage,
  action: "display" | "swipe",
  banner: PrivilegesBanner | undefined,
): void {
  const code = getSelectedPolicyEntityCode(store.getState(), moduleName);
  if (!code || !banner) return;
  const isDisplay = action === "display";
  const caption = resolveMultiLangStringByLang(banner.caption, source.language);
  const eventAction = [action, ...(isDisplay ? [code] : []), caption].join(" - ");
  const payload = { event: "clickBanner", eventCategory: `banner - ${code}`, eventAction, eventLabel: screenId };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackClickBanner(code, action, isDisplay ? code : "", caption, isDisplay ? path : undefined);
}
