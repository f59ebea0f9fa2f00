// Customers can add a policy to what the app shows of them. Each browser has its own finds.
import type { Context } from "hono";
import { type Browser, type Env, perBrowser } from "./browsers";
import { type Customer, customerById } from "./data/customers";
import { type Policy, policiesToFind } from "./data/policies";
import { customerOf } from "./tokens";

const finds = perBrowser(() => new Map<string, ReadonlySet<Policy>>());

/** False when there is no such policy. */
export function findPolicy(browser: Browser, jovId: string, policyNumber: string): boolean {
  const policy = policiesToFind.find((candidate) => candidate.policyNumber === policyNumber.trim().toUpperCase());
  if (!policy || !customerById(jovId)) return false;
  finds(browser).set(jovId, new Set(finds(browser).get(jovId)).add(policy));
  return true;
}

/** The customer who asks, with what he has found. */
export function customerWhoAsks(c: Context<Env>): Customer | undefined {
  const customer = customerById(customerOf(c));
  const found = finds(c.var.browser).get(customer?.jovId ?? "");
  if (!customer || !found) return customer;
  const features = [...new Set(["mypolicy", "claimsubmit", ...customer.features])];
  return { ...customer, policies: [...customer.policies, ...found], features };
}

/** Of the customer who asks. Two members of one company have the same policy number. */
export const findGroupPolicy = (c: Context, policyNumber?: string, certificateNumber?: string): Policy | undefined =>
  customerWhoAsks(c)?.policies.find(
    (policy) => policy.policyNumber === policyNumber && policy.certificateNumber === certificateNumber,
  );
