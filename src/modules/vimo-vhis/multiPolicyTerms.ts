// Rules of the page on which the customer joins the step bonus with their policies.
import type { RootState } from "@/framework/state";
import type { CustomerPolicy } from "@/framework/system/types";
import { getJoinedPolicies } from "@/src/shared/stepBonus/consentDocument";
import { getPoliciesForJoinJovGoal } from "@/src/shared/stepBonus/selectors";
import type { MultiPolicyTncConfig } from "@/src/shared/stepBonus/types";
import { getDisclaimerCustomerState } from "@/src/shared/tracker/selectors";

/**
 * Returns the policies that can still join. `getPoliciesForJoinJovGoal` can include some policies of the smaller plan
 * that have joined. So leave out all that have joined according to the tracker's copy of the consents.
 */
export function getPoliciesToAccept(state: RootState): readonly CustomerPolicy[] {
  const numbers = new Set(getJoinedPolicies(getDisclaimerCustomerState(state)).map(({ policyNumber }) => policyNumber));
  return getPoliciesForJoinJovGoal(state).filter(({ policyNumber }) => !numbers.has(policyNumber));
}

export function getPolicyTermsLink({ jovGoalTnc }: MultiPolicyTncConfig, policy: CustomerPolicy) {
  const plan = policy.isCorvelPolicyFlag === "Y" ? "CORVEL" : "TRELLAN";
  return jovGoalTnc?.[`${policy.entityCode}_${plan}`]?.deepLink;
}

interface Ticks {
  listed: number;
  ticked: number;
  /** True if the customer accepted the tracker's terms earlier, or has ticked them now. */
  isTrackerAccepted: boolean;
}

export const canAgree = ({ listed, ticked, isTrackerAccepted }: Ticks): boolean =>
  isTrackerAccepted && (ticked > 0 || listed === 0);
