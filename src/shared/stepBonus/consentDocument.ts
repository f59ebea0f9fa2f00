// The document in which the server keeps the customer's consents, after he has accepted something.
import type { RootState } from "@/framework/state";
import type { CustomerPolicy } from "@/framework/system/types";
import type { ConsentDocument, PolicyConsent } from "@/src/shared/customer/consents";
import { getCustomerInsuredJovGoalPolicies } from "@/src/shared/customer/selectors";
import { getDisclaimerState } from "./selectors";
import type { ConsentRequest } from "./types";

/** Those of policies with which the customer has joined. Each plan has terms of its own. */
export const getJoined = ({ policies }: ConsentDocument): readonly PolicyConsent[] =>
  (Array.isArray(policies) ? (policies as readonly PolicyConsent[]) : []).filter(
    ({ isAcceptedJovGoalTnc, isAcceptedCorvelTnc }) => isAcceptedJovGoalTnc || isAcceptedCorvelTnc,
  );

type Accepted = NonNullable<ConsentRequest["policyStates"]>[number];
export type AcceptedPolicy = CustomerPolicy & Accepted;

/** The customer's policies among those that the request names. */
export function getAcceptedPolicies(state: RootState, { policyStates = [] }: ConsentRequest): AcceptedPolicy[] {
  const accepted = new Map(policyStates.map((entry) => [entry.policyNumber, entry]));
  return getCustomerInsuredJovGoalPolicies(state).flatMap((policy) => {
    const entry = accepted.get(policy.policyNumber);
    return entry ? [{ ...entry, ...policy }] : [];
  });
}

/** Each plan has terms of its own. A policy of both has accepted both. */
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

/** Only what the request names changes. Policies that have left the programme leave the document. */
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
