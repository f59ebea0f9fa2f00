// The insurer's shop. The app gets a token for it, sends the customer's choice, and receives the address of the sales
// page.
import type { Context, Hono } from "hono";
import { type Env, perBrowser } from "../browsers";
import { getPurchaseAnswers } from "../customerPolicies";
import { API_KEY } from "../data/serviceSettings";
import { origin } from "../origin";
import { languageOf } from "../pages/pageLayout";
import * as pages from "../pages/shopPages";
import { getAnswersToShow, visitorOf } from "../sentForms";
import { getRequestingCustomerId, getTokenOwner, requireToken } from "../tokens";

/** The customers' ids, by token. */
const shopTokens = perBrowser(() => new Map<string, string>());

export function shopRoutes(app: Hono<Env>): void {
  app.get("/api/vimo/ecomm/app/token", requireToken, (c) => {
    // The API key must match exactly, while the code header only has to be present and not empty.
    if (c.req.header("apikey") !== API_KEY || !c.req.header("x-jovhk-code")) return c.json({ error: "No key" }, 403);
    const token = `shop.${crypto.randomUUID()}`;
    // This entry is what lets `sell` turn the token back into a customer. It is kept per browser,
    // so a token works only in the browser that asked for it.
    shopTokens(c.var.browser).set(token, getRequestingCustomerId(c));
    return c.json({ access_token: token });
  });

  // Serves the three sales routes below, which differ only in the parameters their paths supply.
  const sell = (c: Context<Env>) => {
    // The whole header value is the key, so the app must send the bare token. With "Bearer " in
    // front it would not be found, and the reply would be 403.
    const customer = shopTokens(c.var.browser).get(c.req.header("authorization") ?? "");
    if (customer === undefined) return c.text("Unknown token", 403);
    // The first route has no `:plan` in its path, so it falls back to "health".
    const { plan = "health", code } = c.req.param() as { plan?: string; code?: string };
    // The result always begins with "?", because the address below appends "&customer=". Code A1
    // gives "?promote=A1&customer=…", and a request with neither code nor query gives
    // "?&customer=…". A code in the path replaces the request's own query.
    const search = code ? `?promote=${code}` : new URL(c.req.url).search || "?";
    return c.text(
      `${origin(c)}/web/${languageOf(c.req.header("x-ui-lang"))}/offers/${plan}${search}&customer=${customer}`,
    );
  };
  app.post("/en/vhis-eselling/api/eb-submit", sell);
  app.post("/aio/api/:plan", sell);
  app.post("/aio/api/product/:plan/:code?", sell);

  app.get("/web/:language{en|zh}/questions", (c) => c.html(pages.questionsPage(languageOf(c.req.param("language")))));
  app.get("/web/:language{en|zh}/offers/:plan", (c) => {
    const { language, plan } = c.req.param();
    const customer = visitorOf(c);
    // A visitor who isn't a known customer still gets the page, only without answers. The 404
    // below is for when there is no page for the plan.
    const page = pages.salesPage(languageOf(language), plan, c.req.query(), {
      customer,
      answers: customer && getPurchaseAnswers(c.var.browser, customer.jovId, plan),
      subject: plan,
    });
    return page ? c.html(page) : c.notFound();
  });
  app.get("/:language{en|zh}/duvir/eb/vimo/top-up-journey", (c) => {
    // The customer comes from a token in a header here, not from `visitorOf` as on the offers
    // page. Without a customer the page is still shown, with no earlier answers.
    const customer = getTokenOwner(c.req.header("x-jov-context") ?? "");
    const answers = customer && getAnswersToShow(c.var.browser, customer.jovId, "top-up");
    return c.html(pages.topUpPage(languageOf(c.req.param("language")), c.req.query(), { customer, answers }));
  });
}
