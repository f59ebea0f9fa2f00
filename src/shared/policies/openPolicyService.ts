import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { store } from "@/framework/store/storeIndex";
import { trackMyPolicies } from "@/src/shared/analytics/actions/analyticsEvents";
import { openIfPossible } from "@/src/utils/openIfPossible";

interface Press {
  /** The line's name in analytics. */
  product: string;
  /** The service's label. */
  label: string;
  /** The page with the pressed button. */
  screenPath: string;
}

/** Opens a service from a policy's page. */
export function openPolicyService(link: string, { product, label, screenPath }: Press): void {
  const payload = {
    event: "clickMyPolicy",
    eventCategory: `my policy - ${product}`,
    eventAction: label,
    eventLabel: screenPath,
  };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackMyPolicies(product, label, screenPath);
  openIfPossible(link);
}
