// Builds the document that stores the customer's consents on the server.
import type { RootState } from "@/framework/state";
import type { CustomerPolicy } from "@/framework/system/types";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";
import { getCustomerInsuredJovGoalPolicies } from "@/src/shared/customer/selectors";
import { getDisclaimerState } from "./selectors";
import type { ConsentRequest } from "./types";

/** Returns the consents of policies that have joined the programme. Each of its two plans has its own terms. */
export const getJoinedPolicies = ({ policies }: ConsentDocument): readonly PolicyConsent[] =>
  (Array.isArray(policies) ? (policies as readonly PolicyConsent[]) : []).filter(
    ({ isAcceptedJovGoalTnc, isAcceptedCorvelTnc }) => isAcceptedJovGoalTnc || isAcceptedCorvelTnc,
  );

type Accepted = NonNullable<ConsentRequest["policyStates"]>[number];
export type AcceptedPolicy = CustomerPolicy & Accepted;

/** Returns the customer's policies that the request names. */
export function getAcceptedPolicies(state: RootState, { policyStates = [] }: ConsentRequest): AcceptedPolicy[] {
  const accepted = new Map(policyStates.map((entry) => [entry.policyNumber, entry]));
  return getCustomerInsuredJovGoalPolicies(state).flatMap((policy) => {
    const entry = accepted.get(policy.policyNumber);
    return entry ? [{ ...entry, ...policy }] : [];
  });
}

/** Each plan has its own terms. For a policy with both plans, the customer accepts both. */
function acceptedTerms(policy: AcceptedPolicy, stored: ConsentDocument, time: string): PolicyConsent {
  const isAccepted = policy.isAcceptedJovGoalTnc;
  const isTimed = stored.isAcceptedDisclaimer !== isAccepted;
  return {
    ...(policy.isTrellanProPolicyFlag === "Y" && {
      isAcceptedJovGoalTnc: isAccepted,
      ...(isTimed && { acceptedJovGoalTncTime: time }),
    }),
    ...(policy.isCorvelPolicyFlag === "Y" && {
      isAcceptedCorvelTnc: isAccepted,
      ...(isTimed && { acceptedCorvelTncTime: time }),
    }),
  };
}

/**
 * Returns the new document. Keeps the consents of policies that the request doesn't name, and removes policies that
 * have left the programme.
 */
export function getUpdateCustomerStatePayload(state: RootState, request: ConsentRequest): ConsentDocument {
  const { version, lastUpdateTime, isAcceptedAktivoTnc } = request;
  const stored = getDisclaimerState(state);
  const entries: readonly PolicyConsent[] = Array.isArray(stored.policies) ? stored.policies : [];
  const accepted = new Map(getAcceptedPolicies(state, request).map((policy) => [policy.policyNumber, policy]));

  const policies = getCustomerInsuredJovGoalPolicies(state).map(({ policyNumber, entityCode, planCode }) => {
    const blank = { policyNumber, entityCode, planCode, version, lastUpdateTime };
    const policy = accepted.get(policyNumber);
    if (policy) return { ...blank, ...acceptedTerms(policy, stored, lastUpdateTime) };
    return entries.find((entry) => entry.policyNumber === policyNumber) ?? blank;
  });
  const firstTime = isAcceptedAktivoTnc ? lastUpdateTime : "";
  const acceptedAktivoTncTime = stored.isAcceptedAktivoTnc ? stored.acceptedAktivoTncTime : firstTime;
  return { version, policies, isAcceptedAktivoTnc, acceptedAktivoTncTime, lastUpdateTime };
}
