// Pages of the content site that exchange messages with the app. Its articles are in healthNews.ts.
import type { Context, Hono } from "hono";
import { type Env, perBrowser } from "../browsers";
import { customerById } from "../data/customers";
import * as pages from "../pages/contentSitePages";
import { languageOf } from "../pages/pageLayout";
import { visitorOf } from "../sentForms";
import { getRequestingCustomerId } from "../tokens";

/** The ids of customers who take part in the challenge. */
const participants = perBrowser(() => new Set<string>());

export function contentSiteRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}";
  const language = (c: Context) => languageOf(c.req.param("language"));

  app.get(`${site}/headers`, (c) => c.html(pages.barPage(language(c), customerById(getRequestingCustomerId(c)))));

  app.get(`${site}/challenge`, (c) => {
    const customer = getRequestingCustomerId(c);
    return c.html(pages.challengePage(language(c), customer, participants(c.var.browser).has(customer)));
  });
  app.get(`${site}/challenge/form`, (c) => c.html(pages.challengeForm(language(c))));
  app.post(`${site}/challenge/form`, (c) => {
    participants(c.var.browser).add(c.req.query("customer") ?? "");
    return c.body(null, 204);
  });

  app.get(`${site}/call-me-back`, (c) => c.html(pages.callBackPage(language(c), visitorOf(c))));
  app.post(`${site}/call-me-back`, (c) => c.body(null, 204));
}
