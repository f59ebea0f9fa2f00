// The webinars: the list for the app, and their page on the insurer's website.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { webinarEvent, webinarsFor } from "../data/webinars";
import { languageOf } from "../pages/pageLayout";
import { webinarsPage } from "../pages/webinarsPage";
import { getRequestingCustomerId, requireToken } from "../tokens";

export function webinarsRoutes(app: Hono<Env>): void {
  app.get("/api/webinars", requireToken, (c) =>
    c.json({ retrieveWebinarResponse: webinarsFor(getRequestingCustomerId(c)).map(webinarEvent) }),
  );
  app.get("/web/:language{en|zh}/webinars", (c) =>
    c.html(webinarsPage(languageOf(c.req.param("language")), c.req.query("customer"))),
  );
}
