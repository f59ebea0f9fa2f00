// The customers' consents to the terms of the step bonus and its tracker, as they are when a browser opens the app for
// the first time.
import { type Customer, chanTaiMan, hoSukYi, ngWaiKeung } from "./customers";

export const CONSENT_KEY = "jovGoalDisclaimer";
export const CONSENT_VERSION = "2026-10";

const time = "2026-11-02T03:15:40Z";

/** Returns the customer's consents for the first policy of each of the two step-bonus plans. */
const joinedConsents = (customer: Customer) =>
  [true, false].flatMap((isLarger) => {
    const policy = customer.policies.find(
      ({ jovGoalPolicy, corvelPolicyFlag }) => jovGoalPolicy === "Y" && (corvelPolicyFlag === "Y") === isLarger,
    );
    if (!policy) return [];
    const { policyNumber, entityCode, planCode } = policy;
    const accepted = isLarger
      ? { isAcceptedCorvelTnc: true, acceptedCorvelTncTime: time }
      : { isAcceptedJovGoalTnc: true, acceptedJovGoalTncTime: time };
    return [{ policyNumber, entityCode, planCode, version: CONSENT_VERSION, lastUpdateTime: time, ...accepted }];
  });

/** When the policies joined the step bonus. Earlier than `time`, at which the customer accepted newer terms. */
const firstJoined = Date.parse("2025-03-10T02:00:00Z");

/**
 * Returns when the customer's policies joined the step bonus, by policy number. `routes/stepBonus.ts` adds later ones.
 */
export const joinedPolicies = (customer: Customer): ReadonlyMap<string, number> =>
  new Map(
    customer === ngWaiKeung ? joinedConsents(customer).map(({ policyNumber }) => [policyNumber, firstJoined]) : [],
  );

const document = (policies: readonly object[], isAcceptedAktivoTnc = true) => ({
  version: CONSENT_VERSION,
  policies,
  isAcceptedAktivoTnc,
  acceptedAktivoTncTime: isAcceptedAktivoTnc ? time : "",
  lastUpdateTime: time,
});

const consents = new Map([
  [hoSukYi, document([])],
  [ngWaiKeung, document(joinedConsents(ngWaiKeung))],
]);

export function storedConsents(customer: Customer): string | undefined {
  const stored = consents.get(customer);
  return stored && encodeURI(JSON.stringify(stored));
}

/** A response of the customer-state store, for the panel beside the phone. All customers get the same. */
const response = (stored: object) => ({
  body: [{ custKey: CONSENT_KEY, custValue: encodeURI(JSON.stringify(stored)) }],
});
export const consentResponses = {
  "The customer's own": {},
  None: response({}),
  "The programme's alone": response(document(joinedConsents(chanTaiMan), false)),
  All: response(document(joinedConsents(chanTaiMan))),
  "Can't be read": { status: 500 },
};
