// Builds the link that a policy's card opens.
import { toMerged } from "es-toolkit/object/toMerged";
import type { RootState } from "@/framework/state";
import { getLanguage } from "@/framework/system/getLanguage";
import { getReqHeaderXRequestedWith } from "@/framework/system/systemConfigSelectors";
import { getPageToken } from "@/net/auth/renewTokenForPage";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import { fillDeepLink } from "@/net/fillDeepLink";
import { policyTitle } from "./policyTitle";
import type { Policy } from "./policyTypes";
import { removeLineBreaks } from "./removeLineBreaks";
import type { PolicyLinks } from "./sectionOptions";
import { getFeatures } from "./selectors";

export interface ListedFeature {
  featureId: string;
  label?: string;
}

/**
 * Returns the id of the feature that a card opens. In the list of all policies, those of the step-bonus programme open
 * a page of their own.
 */
const featureOf = ({ featureId }: ListedFeature, { jovGoalPolicy }: Policy): string =>
  jovGoalPolicy === "Y" && featureId === "mypolicy" ? "mypolicyjovgoal" : featureId;

/**
 * Only an explicit "N" leads to the riders: a missing flag keeps the policy's own code. With the
 * flag "N", the plan code "A1" and one rider "C1" flagged "Y", the result is "C1". If no rider is
 * flagged "Y", or that rider has no code, it's "A1" again.
 */
function planCodeOf({ isBasePlanCheckCoverageFlag, policyRiders, planCode = "" }: Policy): string {
  if (isBasePlanCheckCoverageFlag !== "N") return planCode;
  const rider = policyRiders?.find(({ isRiderPlanCheckCoverageFlag }) => isRiderPlanCheckCoverageFlag === "Y");
  return rider?.planCode ?? planCode;
}

/**
 * Tries three sources in order: the `policyDeepLink` of the insurance feature, the line's
 * configured feature, and a plain link made from the line's host.
 */
export function policyLink(links: PolicyLinks, policy: Policy, list: ListedFeature, state: RootState): string {
  const language = getLanguage(state);
  const featureId = links.hasOwnLinksOnly ? list.featureId : featureOf(list, policy);
  const entityCode = policy.entityCode || links.entityCode;
  // Used for both kinds of configured links. The values of the line come last, so they replace the
  // common ones of the same name.
  const fill = (template: string | LinkTemplate) =>
    fillDeepLink(template, language, {
      token: getPageToken(state),
      featureId,
      reqHeaderXRequestedWith: getReqHeaderXRequestedWith(state),
      policyNumber: policy.id,
      entityCode,
      label: removeLineBreaks(list.label ?? "", language),
      policyName: policyTitle(policy, language),
      planCode: planCodeOf(policy),
      docType: "6",
      ...links.values?.(policy),
    });

  // Searches by the list's id, not by `featureId`, which may already be "mypolicyjovgoal".
  const insuranceFeature = getFeatures(state).find(({ id }) => id === list.featureId);
  if (insuranceFeature?.policyDeepLink && !links.hasOwnLinksOnly) return fill(insuranceFeature.policyDeepLink);

  // If several features have the same id, the last one counts. A policy of the step-bonus
  // programme finds a link here only if "mypolicyjovgoal" itself is configured for the line.
  const feature = links.getFeatures(state).findLast(({ id }) => id === featureId);
  // `toMerged` returns a new object, so the base link in the store stays unchanged. The feature's
  // own settings win over the base.
  if (feature) return fill(toMerged(links.getFeatureDeepLinkBase(state), feature.deepLink ?? {}));

  // The line's query can replace `policy_number`, but not `entityCode`, which is set after it.
  const query = { policy_number: policy.id, ...links.query?.(policy), entityCode };
  return fillDeepLink({ host: links.host, pathname: featureId, query }, "en", {});
}
