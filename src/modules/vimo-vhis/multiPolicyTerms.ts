// The rules of the page on which the customer joins with his policies.
import type { RootState } from "@/framework/state";
import type { CustomerPolicy } from "@/framework/system/types";
import { getJoined } from "@/src/shared/stepBonus/consentDocument";
import { getPoliciesForJoinJovGoal } from "@/src/shared/stepBonus/selectors";
import type { MultiPolicyTncConfig } from "@/src/shared/stepBonus/types";
import { getDisclaimerCustomerState } from "@/src/shared/tracker/selectors";

/** A joined policy of the smaller plan is still among those to join. The tracker's copy of the consents tells. */
export function getPoliciesToAccept(state: RootState): readonly CustomerPolicy[] {
  const numbers = new Set(getJoined(getDisclaimerCustomerState(state)).map(({ policyNumber }) => policyNumber));
  return getPoliciesForJoinJovGoal(state).filter(({ policyNumber }) => !numbers.has(policyNumber));
}

export function getPolicyTermsLink({ jovGoalTnc }: MultiPolicyTncConfig, policy: CustomerPolicy) {
  const plan = policy.isCorvelPolicyFlag === "Y" ? "CORVEL" : "TRELLAN";
  return jovGoalTnc?.[`${policy.entityCode}_${plan}`]?.deepLink;
}

interface Ticks {
  listed: number;
  ticked: number;
  /** Accepted earlier, or ticked now. */
  isTrackerAccepted: boolean;
}

export const canAgree = ({ listed, ticked, isTrackerAccepted }: Ticks): boolean =>
  isTrackerAccepted && (ticked > 0 || listed === 0);
