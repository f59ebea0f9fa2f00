// The service of the insurer's health company, with the details of one policy.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { getRequestingCustomer } from "../customerPolicies";
import { dayFromNow } from "../days";
import { requireToken } from "../tokens";

/** Returns the current policy year, from the last anniversary to the next. */
function presentTerm(startDate: string, today = dayFromNow(0)) {
  // Keeps month and day with their hyphen: "2020-07-15" becomes "-07-15".
  const anniversary = startDate.slice(4);
  const thisYear = Number(today.slice(0, 4));
  // Dates in this form sort as text, so no parsing is needed. If today is "2026-03-02",
  // "2026-07-15" is still ahead, so the term runs from 2025-07-15 to 2026-07-15. On the
  // anniversary itself, the new term has begun.
  const year = `${thisYear}${anniversary}` <= today ? thisYear : thisYear - 1;
  return { policyEffectiveDate: `${year}${anniversary}`, policyExpirationDate: `${year + 1}${anniversary}` };
}

export function healthPoliciesRoutes(app: Hono<Env>): void {
  app.get("/api/health-policies/:policyNumber", requireToken, (c) => {
    // All three numbers have to match. A policy without a dependent number is found by leaving
    // `dependentNumber` out of the query, since both sides are then undefined.
    const policy = getRequestingCustomer(c)?.policies.find(
      ({ policyNumber, certificateNumber, dependentNumber }) =>
        policyNumber === c.req.param("policyNumber") &&
        certificateNumber === c.req.query("certificateNumber") &&
        dependentNumber === c.req.query("dependentNumber"),
    );
    // Another customer's policy, an unknown number and an own policy without health details all
    // get this same reply.
    if (!policy?.health) return c.json({ error: "Not the customer's policy" }, 403);
    const { policyNumber, certificateNumber, insured = [], health } = policy;
    return c.json({
      retrievePolicyDetailsResponse: {
        policyNumber,
        certificateNumber,
        ...presentTerm(health.startDate),
        partyRoleStartDate: health.startDate,
        paymentModeDesc: health.paymentMode,
        insured,
        features: health.services,
      },
    });
  });
}
