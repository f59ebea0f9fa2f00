// The insurer's shop. It takes no token but its own, and says where the page is that sells to the customer.
import type { Context, Hono } from "hono";
import { type Env, perBrowser } from "../browsers";
import { API_KEY } from "../data/serviceSettings";
import { origin } from "../origin";
import { languageOf } from "../pages/insurerPage";
import * as pages from "../pages/shopPages";
import { answersTo, visitorOf } from "../sentForms";
import { ownerOf, requireToken } from "../tokens";

const shopTokens = perBrowser(() => new Set<string>());

export function shopRoutes(app: Hono<Env>): void {
  app.get("/api/vimo/ecomm/app/token", requireToken, (c) => {
    if (c.req.header("apikey") !== API_KEY || !c.req.header("x-jovhk-code")) return c.json({ error: "No key" }, 403);
    const token = `shop.${crypto.randomUUID()}`;
    shopTokens(c.var.browser).add(token);
    return c.json({ access_token: token });
  });

  const sell = (c: Context<Env>) => {
    if (!shopTokens(c.var.browser).has(c.req.header("authorization") ?? "")) return c.text("Unknown token", 403);
    const { plan = "health", code } = c.req.param() as { plan?: string; code?: string };
    const search = code ? `?promote=${code}` : new URL(c.req.url).search;
    return c.text(`${origin(c)}/web/${languageOf(c.req.header("x-ui-lang"))}/offers/${plan}${search}`);
  };
  app.post("/en/vhis-eselling/api/eb-submit", sell);
  app.post("/aio/api/:plan", sell);
  app.post("/aio/api/product/:plan/:code?", sell);

  app.get("/web/:language{en|zh}/questions", (c) => c.html(pages.questionsPage(languageOf(c.req.param("language")))));
  app.get("/web/:language{en|zh}/offers/:plan", (c) => {
    const page = pages.salesPage(languageOf(c.req.param("language")), c.req.param("plan"), c.req.query(), {
      customer: visitorOf(c),
    });
    return page ? c.html(page) : c.notFound();
  });
  app.get("/:language{en|zh}/duvir/eb/vimo/top-up-journey", (c) => {
    const customer = ownerOf(c.req.header("x-jov-context") ?? "");
    const answers = customer && answersTo(c.var.browser, customer.jovId, "top-up");
    return c.html(pages.topUpPage(languageOf(c.req.param("language")), c.req.query(), { customer, answers }));
  });
}
