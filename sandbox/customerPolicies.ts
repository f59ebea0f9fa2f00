// Policies that customers have added to the app, bought or renewed, separately for each browser.
import type { Context } from "hono";
import { type Browser, type Env, perBrowser } from "./browsers";
import { type Customer, customerById } from "./data/customers";
import { plansForSale } from "./data/plansForSale";
import { policiesToFind, policy } from "./data/policies";
import type { Policy } from "./data/policy";
import { type Answers, getAnswersToShow, getUpdatedCustomer } from "./sentForms";
import { getRequestingCustomerId } from "./tokens";

const addedPolicies = perBrowser(() => new Map<string, ReadonlySet<Policy>>());

/**
 * Adds a policy to the customer's own. Returns undefined if there is no such policy, or if the date of birth is wrong.
 */
export function addPolicy(browser: Browser, jovId: string, number: string, dateOfBirth: string): Policy | undefined {
  const found = policiesToFind.find(
    (candidate) =>
      candidate.policy.policyNumber === number.trim().toUpperCase() && candidate.dateOfBirth === dateOfBirth,
  );
  if (!found || !customerById(jovId)) return undefined;
  addedPolicies(browser).set(jovId, new Set(addedPolicies(browser).get(jovId)).add(found.policy));
  return found.policy;
}

/** Returns the answers that the customer sent when they bought the plan, or undefined if they didn't buy it. */
export const getPurchaseAnswers = (browser: Browser, jovId: string, plan: string): Answers | undefined =>
  getAnswersToShow(browser, jovId, "purchase", plan) ?? getAnswersToShow(browser, jovId, "purchase-for-two", plan);

export const getBoughtPolicies = (browser: Browser, jovId: string): Policy[] =>
  [...plansForSale]
    .filter(([id]) => getPurchaseAnswers(browser, jovId, id))
    .map(([, { product, series }]) => policy(`${series}${jovId.slice(-4)}`, product));

/** Returns the services that the customer gets with these policies. */
const servicesFor = (found: readonly Policy[]) => [
  ...(found.length > 0 ? ["mypolicy", "claimsubmit"] : []),
  ...(found.some(({ entityCode }) => entityCode === "DOD") ? ["mycards", "findclinic"] : []),
];

/** Returns the customer whose token came with the request, with the policies that they've added, bought and renewed. */
export function getRequestingCustomer(c: Context<Env>): Customer | undefined {
  const { browser } = c.var;
  const customer = getUpdatedCustomer(browser, getRequestingCustomerId(c));
  if (!customer) return undefined;
  const added = [...(addedPolicies(browser).get(customer.jovId) ?? []), ...getBoughtPolicies(browser, customer.jovId)];
  const renew = (known: Policy): Policy =>
    known.renewal && getAnswersToShow(browser, customer.jovId, "renewal", known.policyNumber)
      ? { ...known, hasSubmittedRenewalRequest: "Y" }
      : known;
  return {
    ...customer,
    policies: [...customer.policies, ...added].map(renew),
    features: [...new Set([...servicesFor(added), ...customer.features])],
  };
}

/**
 * Finds a group policy of the customer whose token came with the request. Members of one company have the same policy
 * number, so only the certificate number tells them apart.
 */
export const findGroupPolicy = (c: Context, policyNumber?: string, certificateNumber?: string): Policy | undefined =>
  getRequestingCustomer(c)?.policies.find(
    (known) => known.policyNumber === policyNumber && known.certificateNumber === certificateNumber,
  );
