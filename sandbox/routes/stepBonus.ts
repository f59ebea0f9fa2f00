// The step bonus: the policies with which customers have joined.
import type { Hono } from "hono";
import { type Browser, type Env, perBrowser } from "../browsers";
import { customers } from "../data/customers";
import { joinedPolicies } from "../data/trackerConsents";
import { getRequestingCustomerId, requireToken } from "../tokens";

/**
 * Maps a customer's id to their policy numbers, and these to the time of joining. Each browser
 * starts with the policies from `joinedPolicies`, and has its own maps, so joining in one doesn't
 * show in another.
 */
const enrolments = perBrowser(
  () => new Map(customers.map((customer) => [customer.jovId, new Map(joinedPolicies(customer))])),
);

/** Returns the time at which the customer joined with this policy, or undefined if they haven't. */
export const enrolledAt = (browser: Browser, jovId: string, policyNumber: string): number | undefined =>
  enrolments(browser).get(jovId)?.get(policyNumber);

/**
 * All fields are optional because the body comes from the app unchecked; the route compares them
 * itself.
 */
interface Enrolment {
  recordStepCountBonusDetailsRequest?: { policyNumber?: string; entityCode?: string; enrollmentFlag?: string };
}

export function stepBonusRoutes(app: Hono<Env>): void {
  app.post("/api/step-bonus/:entityCode/:policyNumber", requireToken, async (c) => {
    const { entityCode, policyNumber } = c.req.param();
    const customer = customers.find(({ jovId }) => jovId === getRequestingCustomerId(c));
    const policy = customer?.policies.find((own) => own.policyNumber === policyNumber);
    const { recordStepCountBonusDetailsRequest: details } = await c.req.json<Enrolment>();
    // A policy the customer doesn't own is undefined here, so its entity code can't equal the one
    // in the path and the request is refused before `policy.jovGoalPolicy` is read.
    if (!customer || policy?.entityCode !== entityCode || policy.jovGoalPolicy !== "Y") {
      return c.json({ error: "Not a policy of the customer's that can join" }, 403);
    }
    // The body must repeat the policy number of the path.
    if (details?.policyNumber !== policyNumber || details.enrollmentFlag !== "Y") {
      return c.json({ error: "Nothing to record" }, 400);
    }
    const joined = enrolments(c.var.browser).get(customer.jovId);
    // The first time is kept: joining at 1000 and again at 5000 leaves 1000, though both replies
    // say "recorded". Overwriting it would restart the count of days on the bonus pages.
    if (!joined?.has(policyNumber)) joined?.set(policyNumber, Date.now());
    return c.json({ status: "recorded" });
  });
}
