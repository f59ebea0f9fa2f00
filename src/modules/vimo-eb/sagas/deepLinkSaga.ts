// Opens links to group policies: their details, claims on them, and pages about them.
import { mapValues } from "es-toolkit/object/mapValues";
import { call, delay, put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { showCustomOverlay } from "@/framework/navigation/navigationService";
import { getLanguage } from "@/framework/system/getLanguage";
import type { FollowedLink } from "@/framework/withLink";
import { isInFront } from "@/platform/navigation/navigation";
import { getClaimHistoryBanner, getFeatureList, getPolicyListMap } from "@/src/shared/policies/group/selectors";
import { createLinkSaga, firstOf } from "@/src/shared/policies/lineLinks";
import { openLinePage } from "@/src/shared/policies/linePages";
import { loadLineList } from "@/src/shared/policies/loadLineList";
import { whileUnlocked } from "@/src/utils/guarded";
import * as links from "../actions/deepLinkActions";
import { selectPolicies } from "../actions/policyDetailActions";
import { CLAIM_HISTORY_OVERLAY_ID } from "../definition";
import { onPressListItem } from "../onPressListItem";
import { ebLine } from "../policyLine";
import { ebWebViewScreen } from "../screens/screens";

/** Opens a feature for the policy that the link names, or else for all policies on the feature's list. */
function* openFeature({ componentId, url }: FollowedLink) {
  const { pathname, query } = deepLinkParse(url);
  const featureId = pathname.slice(1);
  const id = firstOf(query.policy_number);
  const list = yield* loadLineList(ebLine, getPolicyListMap, featureId, id);
  const policies = id ? list.filter((policy) => policy.id === id) : list;
  if (policies.length === 0) throw new Error("There is no such policy");
  if (!id) yield* put(selectPolicies(policies));
  const itemId = featureId === "mypolicy" ? "policyDetails" : featureId;
  onPressListItem(componentId, policies, itemId, yield* select(getFeatureList), yield* select(getLanguage));
}

/** Opens a web page. Passes on the policy's numbers, because the web view chooses its banners by them. */
const openPage = (link: FollowedLink) =>
  openLinePage(ebWebViewScreen, link, ["webViewUrl", "label", "policyNumber", "onlyPolicyNumber"]);

/** The customer sees their claims for this time before the panel covers them. */
const PANEL_DELAY_MS = 2000;

/**
 * Opens the banner panel over the claim history. Does nothing if the customer has left the page, or if there is no
 * banner: untrusted pages can open this link at any time.
 */
function* showClaimHistoryPanel({ componentId, url }: FollowedLink) {
  yield* delay(PANEL_DELAY_MS);
  if (!isInFront(componentId) || !(yield* select(getClaimHistoryBanner)).title) return;
  yield* call(showCustomOverlay, CLAIM_HISTORY_OVERLAY_ID, mapValues(deepLinkParse(url).query, firstOf));
}

const workflows = [
  createLinkSaga(links.featureLink, openFeature),
  createLinkSaga(links.coverageLink, openPage),
  createLinkSaga(links.inpatientLink, openPage),
  createLinkSaga(links.claimHistoryLink, showClaimHistoryPanel, whileUnlocked),
];

export function* deepLinkSaga() {
  for (const workflow of workflows) yield* workflow();
}
