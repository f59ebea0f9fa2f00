// Links to the line: "vimo-tenholt/mypolicy" shows a policy's details, all others open one of the line's services.
import { put, select } from "typed-redux-saga";
import { deepLinkParse } from "@/framework/deepLinkParse";
import { getLanguage } from "@/framework/system/getLanguage";
import type { FollowedLink } from "@/framework/withLink";
import { createLinkSaga, firstOf, openLineFeature } from "@/src/shared/policies/lineLinks";
import { loadLineList } from "@/src/shared/policies/loadLineList";
import type { Policy } from "@/src/shared/policies/policyTypes";
import { getFeatureDeepLinkBase, getFeatures, getPolicyListMap } from "@/src/shared/policies/tenholt/selectors";
import type { PolicyEntry } from "@/src/shared/policies/tenholt/types";
import { featureLink } from "../actions/deepLinkActions";
import { selectPolicies } from "../actions/policyDetailActions";
import { onPressListItem } from "../onPressListItem";
import { tenholtLine } from "../policyLine";

const DETAILS = "/mypolicy";

const entryOf = ({ policyNumber, certificateNumber, dependentNumber }: Policy): PolicyEntry => ({
  policyNumber,
  memberNumber: certificateNumber,
  dependentNumber,
});

/** Selects all of the line's policies, for links without a policy number. Throws if there are none. */
function* selectAll() {
  const policies = yield* loadLineList(tenholtLine, getPolicyListMap, "mypolicy");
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

export const deepLinkSaga = createLinkSaga(featureLink, followLink);
