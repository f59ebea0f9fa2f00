// The customer's policies: the list for the app, and each policy's page on the insurer's website.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { findGroupPolicy, getRequestingCustomer } from "../customerPolicies";
import { linesOf } from "../data/featureLines";
import { isInsuredToday, type Policy } from "../data/policy";
import { historicalRatesPage } from "../pages/historicalRatesPage";
import { languageOf } from "../pages/pageLayout";
import { policyPage } from "../pages/policyPage";
import { lastAnswers } from "../sentForms";
import { getTokenOwner, requireToken } from "../tokens";

/**
 * Splits a policy into the shape that the list has: riders move out beside it, and the details
 * that the list doesn't send are dropped. The underscored names exist just to leave these fields
 * out of the rest.
 */
function record({ riders = [], insured: _insured, health: _health, features: _features, ...policy }: Policy) {
  const { renewal: _renewal, ...known } = policy;
  return { policy: known, policyRiders: riders };
}

/**
 * Without a known customer, the list is empty rather than an error.
 */
const policiesOf = (c: Context<Env>) => getRequestingCustomer(c)?.policies ?? [];

export function policiesRoutes(app: Hono<Env>): void {
  app.get("/api/policies", requireToken, (c) => {
    const feature = c.req.query("featureName") ?? "";
    const lines = linesOf(feature);
    // The feature decides which entity codes are listed. For "policyrenewal", a policy also needs
    // renewal data.
    const isListed = ({ entityCode, renewal }: Policy) =>
      lines.includes(entityCode) && (feature !== "policyrenewal" || renewal !== undefined);
    // The filter has to come before `record`, which removes the `renewal` field that the filter
    // reads.
    return c.json(policiesOf(c).filter(isListed).map(record));
  });

  app.get("/api/group-policies/:number", requireToken, (c) => {
    const {
      policyNumber,
      certificateNumber,
      insured = [],
      features,
    } = findGroupPolicy(c, c.req.param("number"), c.req.query("certificateNumber")) ?? {};
    // If no policy was found, the empty object above leaves this number undefined, which is how
    // the route notices it.
    if (!policyNumber) return c.notFound();
    // The start date is the same for every policy. Insured people whose cover doesn't include
    // today are left out.
    const details = {
      policyNumber,
      certificateNumber,
      partyRoleStartDate: "2024-04-01",
      insured: insured.filter(isInsuredToday),
      features,
    };
    return c.json({ retreivePolicyDetails: details });
  });

  // Without a token, this page only shows data from the link.
  app.get("/web/:language{en|zh}/policy", (c) => {
    const customer = getRequestingCustomer(c);
    // Searches the requesting customer's own policies. If there is no match, the page is built
    // from the link's query without a policy or claim.
    const policy = customer?.policies.find(({ policyNumber }) => policyNumber === c.req.query("policyNumber"));
    // Looks up the answers of the last claim for this very policy. The fallback to an empty id
    // just satisfies the types, since a policy can't be found without a customer.
    const claim = policy && lastAnswers(c.var.browser, customer?.jovId ?? "", "claim", policy.policyNumber);
    return c.html(policyPage(languageOf(c.req.param("language")), c.req.query(), policy, { customer, claim }));
  });

  // This page takes the token from its address rather than from a header.
  app.get("/web/:language{en|zh}/historical-rates", (c) =>
    c.html(historicalRatesPage(languageOf(c.req.param("language")), getTokenOwner(c.req.query("token") ?? ""))),
  );
}
