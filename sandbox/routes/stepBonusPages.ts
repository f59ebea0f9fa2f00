// The web pages of the step bonus.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { languageOf } from "../pages/pageLayout";
import * as pages from "../pages/stepBonusPages";
import { getTokenOwner } from "../tokens";
import { accountOf, daysReached, userIdOf } from "../trackerAccounts";
import { enrolledAt } from "./stepBonus";

/** Returns the customer's policies that can have a step bonus. Returns undefined without a customer's token. */
function ownPolicies(c: Context<Env>): pages.BonusPolicy[] | undefined {
  // The token comes from the page's address, not from a header. A missing one is looked up as an
  // empty string.
  const customer = getTokenOwner(c.req.query("token") ?? "");
  if (!customer) return undefined;
  const { browser } = c.var;
  // Steps belong to the tracker account, so one account serves all the customer's policies; only
  // the start of counting differs.
  const account = accountOf(browser, userIdOf(customer));
  return customer.policies
    .filter(({ jovGoalPolicy }) => jovGoalPolicy === "Y")
    .map((policy) => {
      const joined = enrolledAt(browser, customer.jovId, policy.policyNumber);
      // The test is for undefined, so that a policy not yet joined shows 0 days without consulting
      // the account.
      return { policy, joined, days: joined === undefined ? 0 : daysReached(account, joined) };
    });
}

export function stepBonusPagesRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}/step-bonus";
  const language = (c: Context<Env>) => languageOf(c.req.param("language"));

  app.get(`${site}/dashboard`, (c) => c.html(pages.dashboardPage(language(c), ownPolicies(c))));
  app.get(`${site}/:kind{membership|summary}`, (c) => {
    const query = c.req.query();
    // `own` is undefined without a valid token, and also when the policy in the query isn't the
    // customer's or can't have a bonus. The page is rendered in each case and has to cope with
    // that.
    const own = ownPolicies(c)?.find(({ policy }) => policy.policyNumber === query.policy);
    // The cast holds because the route's pattern matches only these two words. A new kind must be
    // added in both places.
    const kind = c.req.param("kind") as "membership" | "summary";
    return c.html(pages.bonusPolicyPage(language(c), { kind, query, own }));
  });
  app.get(`${site}/rules`, (c) => c.html(pages.rulesPage(language(c), c.req.query("plans") ?? "")));
  app.get(`${site}/policy-year`, (c) => c.html(pages.policyYearPage(language(c))));
}
