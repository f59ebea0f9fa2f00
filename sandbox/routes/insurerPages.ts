// The insurer's web site, as far as the app shows it.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { origin } from "../origin";
import { languageOf } from "../pages/insurerPage";
import * as pages from "../pages/insurerPages";

export function insurerPagesRoutes(app: Hono<Env>): void {
  const site = "/web/:language{en|zh}";
  app.get(`${site}/start`, (c) => c.html(pages.startPage(languageOf(c.req.param("language")), origin(c))));
  app.get(`${site}/chat`, (c) => c.html(pages.chatPage(languageOf(c.req.param("language")))));
  app.get(`${site}/terms`, (c) => c.html(pages.termsPage(languageOf(c.req.param("language")))));
  app.get(`${site}/iam-fe/vimo/customer-support`, (c) =>
    c.html(pages.supportPage(languageOf(c.req.param("language")))),
  );
  app.get(`${site}/iam-fe/vimo/login-fail/:reasonCode`, (c) =>
    c.html(pages.refusalPage(languageOf(c.req.param("language")), c.req.param("reasonCode"))),
  );
}
