// Pages of the insurer's website that the app opens, such as account, terms and support.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { addPolicy, getBoughtPolicies } from "../customerPolicies";
import { customers } from "../data/customers";
import { policiesToFind } from "../data/policies";
import { origin } from "../origin";
import { findPolicyPage, foundPolicy } from "../pages/findPolicyPage";
import * as pages from "../pages/insurerPages";
import { languageOf } from "../pages/pageLayout";

export function insurerPagesRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}";
  app.get(`${site}/account`, (c) => c.html(pages.accountPage(languageOf(c.req.param("language")), origin(c))));
  app.get(`${site}/policy-names`, (c) => {
    // Collects the policies of all customers, not just of one, because this request needs no
    // token. Bought policies are those of the current browser.
    const all = [
      ...customers.flatMap(({ policies, jovId }) => [...policies, ...getBoughtPolicies(c.var.browser, jovId)]),
      ...policiesToFind.map(({ policy }) => policy),
    ];
    // Replies with one name per number, in the order of the request, so that the caller can match
    // them by position. An unknown number gives an empty string instead of being dropped.
    const names = (c.req.query("numbers") ?? "").split(",").map((number) => {
      // If a number occurs twice, the first match counts, so customers' policies come before those
      // that are still to be found.
      const policy = all.find(({ policyNumber }) => policyNumber === number);
      return policy?.policyName[languageOf(c.req.param("language"))] ?? "";
    });
    return c.json(names);
  });
  app.get(`${site}/privacy`, (c) => c.html(pages.privacyPage(languageOf(c.req.param("language")))));
  app.get(`${site}/terms`, (c) => c.html(pages.termsPage(languageOf(c.req.param("language")))));
  app.get(`${site}/find-my-policy`, (c) => c.html(findPolicyPage(languageOf(c.req.param("language")))));
  app.post(`${site}/find-my-policy`, async (c) => {
    const { policyNumber, dateOfBirth } = await c.req.parseBody();
    // The customer comes from the page's address, while the form holds just the two values that
    // the customer types.
    const jovId = c.req.query("customer") ?? "";
    // Form values can be files or missing, hence the conversion to text. A missing field becomes
    // the text "undefined". If `addPolicy` returns nothing, the form gets a 404.
    const policy = addPolicy(c.var.browser, jovId, String(policyNumber), String(dateOfBirth));
    return policy ? c.html(foundPolicy(languageOf(c.req.param("language")), policy)) : c.notFound();
  });
  app.get(`${site}/iam-fe/vimo/customer-support`, (c) =>
    c.html(pages.supportPage(languageOf(c.req.param("language")))),
  );
  // Accepts any reason code but doesn't pass it on, so the same page appears for each of them.
  app.get(`${site}/iam-fe/vimo/login-fail/:reasonCode`, (c) =>
    c.html(pages.refusalPage(languageOf(c.req.param("language")))),
  );
}
