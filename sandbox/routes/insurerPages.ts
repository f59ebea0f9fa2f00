// The insurer's web site, as far as the app shows it.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { customers } from "../data/customers";
import { policiesToFind } from "../data/policies";
import { findService } from "../data/services";
import { findPolicy } from "../foundPolicies";
import { origin } from "../origin";
import { findPolicyPage } from "../pages/findPolicyPage";
import { languageOf } from "../pages/insurerPage";
import * as pages from "../pages/insurerPages";
import { servicePage } from "../pages/servicePage";

export function insurerPagesRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}";
  app.get(`${site}/account`, (c) => c.html(pages.accountPage(languageOf(c.req.param("language")), origin(c))));
  app.get(`${site}/policy-names`, (c) => {
    const all = [...customers.flatMap(({ policies }) => policies), ...policiesToFind];
    const names = (c.req.query("numbers") ?? "").split(",").map((number) => {
      const policy = all.find(({ policyNumber }) => policyNumber === number);
      return policy?.policyName[languageOf(c.req.param("language"))] ?? "";
    });
    return c.json(names);
  });
  /** In the language of the browser. */
  app.get("/web/terms", (c) => c.redirect(`/web/${languageOf(c.req.header("accept-language")?.slice(0, 2))}/terms`));
  app.get(`${site}/terms`, (c) => c.html(pages.termsPage(languageOf(c.req.param("language")))));
  app.get(`${site}/find-my-policy`, (c) => c.html(findPolicyPage(languageOf(c.req.param("language")))));
  app.post(`${site}/find-my-policy`, async (c) => {
    const { policyNumber } = await c.req.parseBody();
    const isFound = findPolicy(c.var.browser, c.req.query("customer") ?? "", String(policyNumber));
    return c.body(null, isFound ? 204 : 404);
  });
  app.get(`${site}/services/:id`, (c) => {
    const service = findService(c.req.param("id"));
    return service ? c.html(servicePage(languageOf(c.req.param("language")), service)) : c.notFound();
  });
  app.get(`${site}/iam-fe/vimo/customer-support`, (c) =>
    c.html(pages.supportPage(languageOf(c.req.param("language")))),
  );
  app.get(`${site}/iam-fe/vimo/login-fail/:reasonCode`, (c) =>
    c.html(pages.refusalPage(languageOf(c.req.param("language")))),
  );
}
