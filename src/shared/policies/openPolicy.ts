/*
 * Handles a press on a policy's card. It first reports the selection, through a store action and a
 * separate tracking call, and only then opens the link, so the selection is reported even if the
 * link fails to open.
 */
import { GOOGLE_ANALYTICS_EVENTS } from "@/framework/actionTypes";
import { ScreenIdStack } from "@/framework/navigation/screenIdStack";
import type { RootState } from "@/framework/state";
import { store } from "@/framework/store/storeIndex";
import { getLanguage } from "@/framework/system/getLanguage";
import { markHandled } from "@/platform/markHandled";
import { trackSelectPolicy } from "@/src/shared/analytics/actions/analyticsEvents";
import { openSensitiveDeeplink } from "@/src/shared/links/actions/deepLinkActions";
import { openTokenLink } from "@/src/shared/links/openSecretLink";
import { type ListedFeature, policyLink } from "./policyLink";
import { policyTitle } from "./policyTitle";
import type { Policy } from "./policyTypes";
import type { SectionOptions } from "./sectionOptions";

/** Opens the page that the list's feature has for a policy, on top of the list. */
export function openPolicy(row: SectionOptions, policy: Policy, list: ListedFeature & { componentId: string }): void {
  const { product } = row;
  const { label = "", componentId } = list;
  const state = store.getState();
  // `policyTitle` returns an empty string if it finds no name, so `||` is needed here rather than
  // `??`. The category comes next, then the product.
  const name = policyTitle(policy, getLanguage(state)) || policy.policyCategory || product;
  const payload = {
    event: "selectPolicy",
    eventCategory: `select policy - ${product}`,
    eventAction: `${name} - ${label}`,
    eventLabel: ScreenIdStack.getCurrentScreenId(),
  };
  store.dispatch({ type: GOOGLE_ANALYTICS_EVENTS, payload });
  trackSelectPolicy(product, name, label);
  // Builds the link from the state that it's given, not from `state` above, because `policyLink`
  // reads the page token from it.
  const makeLink = (current: RootState) => policyLink(row.getLinks(policy), policy, list, current);
  markHandled(openTokenLink(makeLink, (link) => store.dispatch(openSensitiveDeeplink(componentId, link))));
}
