// What customers change about their policies: they add those that the app doesn't show yet, buy others, and renew those
// that end soon. Each browser has its own.
import type { Context } from "hono";
import { type Browser, type Env, perBrowser } from "./browsers";
import { type Customer, customerById } from "./data/customers";
import { plansForSale } from "./data/plansForSale";
import { policiesToFind, policy } from "./data/policies";
import type { Policy } from "./data/policy";
import { type Answers, answersTo, findCustomer } from "./sentForms";
import { customerOf } from "./tokens";

const finds = perBrowser(() => new Map<string, ReadonlySet<Policy>>());

/** Nothing when there is no such policy, or it insures somebody else. */
export function findPolicy(browser: Browser, jovId: string, number: string, dateOfBirth: string): Policy | undefined {
  const found = policiesToFind.find(
    (candidate) =>
      candidate.policy.policyNumber === number.trim().toUpperCase() && candidate.dateOfBirth === dateOfBirth,
  );
  if (!found || !customerById(jovId)) return undefined;
  finds(browser).set(jovId, new Set(finds(browser).get(jovId)).add(found.policy));
  return found.policy;
}

/** What the customer has sent when he bought the plan. */
export const purchaseOf = (browser: Browser, jovId: string, plan: string): Answers | undefined =>
  answersTo(browser, jovId, "purchase", plan) ?? answersTo(browser, jovId, "purchase-for-two", plan);

export const boughtBy = (browser: Browser, jovId: string): Policy[] =>
  [...plansForSale]
    .filter(([id]) => purchaseOf(browser, jovId, id))
    .map(([, { product, series }]) => policy(`${series}${jovId.slice(-4)}`, product));

/** What the customer can do once he has them. */
const servicesFor = (found: readonly Policy[]) => [
  ...(found.length > 0 ? ["mypolicy", "claimsubmit"] : []),
  ...(found.some(({ entityCode }) => entityCode === "DOD") ? ["mycards", "findclinic"] : []),
];

/** The customer who asks, with what he has added and renewed. */
export function customerWhoAsks(c: Context<Env>): Customer | undefined {
  const { browser } = c.var;
  const customer = findCustomer(browser, customerOf(c));
  if (!customer) return undefined;
  const added = [...(finds(browser).get(customer.jovId) ?? []), ...boughtBy(browser, customer.jovId)];
  const renew = (known: Policy): Policy =>
    known.renewal && answersTo(browser, customer.jovId, "renewal", known.policyNumber)
      ? { ...known, hasSubmittedRenewalRequest: "Y" }
      : known;
  return {
    ...customer,
    policies: [...customer.policies, ...added].map(renew),
    features: [...new Set([...servicesFor(added), ...customer.features])],
  };
}

/** Of the customer who asks. Two members of one company have the same policy number. */
export const findGroupPolicy = (c: Context, policyNumber?: string, certificateNumber?: string): Policy | undefined =>
  customerWhoAsks(c)?.policies.find(
    (known) => known.policyNumber === policyNumber && known.certificateNumber === certificateNumber,
  );
