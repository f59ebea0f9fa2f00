// Links to the line: "vimo-tenholt/mypolicy" shows a policy's details, all others open one of the line's services.
import { put, select, take } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import type { Action } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { setIsAutoRedirecting } from "@/framework/system/systemActions";
import { fetchPoliciesFailure, fetchPolicyRequest } from "@/src/modules/vimo-insurance/actions/policyActions";
import { lineActions } from "@/src/modules/vimo-insurance/policies/lineActions";
import { firstOf, followLinks, openLineFeature } from "@/src/modules/vimo-insurance/policies/lineLinks";
import { findList } from "@/src/modules/vimo-insurance/policies/lineSelectors";
import type { FollowedLink } from "@/src/modules/vimo-insurance/policies/linkActions";
import type { Policy } from "@/src/utils/policyLists";
import { featureLink } from "../actions/deepLinkActions";
import { selectPolicies } from "../actions/policyActions";
import { onPressListItem } from "../onPressListItem";
import { tenholtLine } from "../policyLine";
import { getFeatureDeepLinkBase, getFeatures, getPolicyListMap } from "../selectors";
import type { PolicyEntry } from "../types";

const DETAILS = "/mypolicy";
const LIST = "mypolicy";
const { storeFilteredPolicies, filterPoliciesFailure } = lineActions(tenholtLine.moduleName);

const isEndOfFetch = (action: Action): boolean =>
  [storeFilteredPolicies, filterPoliciesFailure, fetchPoliciesFailure].some(
    (end) => end.match(action) && action.payload.featureId === LIST,
  );

function* findPolicies() {
  return findList(yield* select(getPolicyListMap), LIST) ?? [];
}

/** The customer waits for it under the sign that covers the screen. */
function* fetchPolicies() {
  yield* put(setIsAutoRedirecting(true));
  try {
    yield* put(fetchPolicyRequest(LIST));
    yield* take(isEndOfFetch);
    return yield* findPolicies();
  } finally {
    yield* put(setIsAutoRedirecting(false));
  }
}

const entryOf = ({ policyNumber, certificateNumber, dependentNumber }: Policy): PolicyEntry => ({
  policyNumber,
  memberNumber: certificateNumber,
  dependentNumber,
});

/** All policies of the line stand for a link that names none. */
function* selectAll() {
  const known = yield* findPolicies();
  const policies = known.length > 0 ? known : yield* fetchPolicies();
  if (policies.length === 0) throw new Error("There are no policies to show");
  const entries = policies.map(entryOf);
  yield* put(selectPolicies(entries));
  return entries;
}

function* followLink(link: FollowedLink) {
  const { pathname, query } = deepLinkParse(link.url);
  if (pathname !== DETAILS) {
    yield* openLineFeature({ getFeatures, getFeatureDeepLinkBase }, link);
    return;
  }
  const policyNumber = firstOf(query.policy_number);
  const { memberNumber, dependentNumber } = query;
  const named = [{ policyNumber, memberNumber: firstOf(memberNumber), dependentNumber: firstOf(dependentNumber) }];
  const policies = policyNumber ? named : yield* selectAll();
  const [features, language] = [yield* select(getFeatures), yield* select(getLanguage)];
  onPressListItem(link.componentId, policies, "policyDetails", features, language);
}

export const deepLinkSaga = followLinks(featureLink, followLink);
