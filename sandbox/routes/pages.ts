// Pages to try the app's web view with.
import { existsSync, readFileSync } from "node:fs";
import type { IncomingMessage } from "node:http";
import { join } from "node:path";
import type { Hono } from "hono";
import { html } from "hono/html";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import type { Env } from "../browsers";
import { pdf } from "../data/pdf";

const folder = join(__dirname, "../pages");

const page = (title: string, content: unknown) => html`<!doctype html>
<html lang="en">
  <head>
    <title>${title}</title>
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <style>body { font: 16px/1.5 "Source Sans Pro", Arial, sans-serif; margin: 16px; overflow-wrap: anywhere }</style>
  </head>
  <body>${content}</body>
</html>`;

export function pagesRoutes(app: Hono<Env>): void {
  /** Shows how it was asked for. */
  app.all("/pages/echo", async (c) => {
    const request = { method: c.req.method, url: c.req.url, headers: c.req.header(), body: await c.req.text() };
    const text = JSON.stringify(request, null, 2);
    return c.html(
      page("Echo", html`<h1>Echo</h1><a href="/pages/links">Links</a><pre style="white-space: pre-wrap">${text}</pre>`),
    );
  });

  app.get("/pages/inner", (c) => c.html(page("Inner", html`<a href="/pages/echo?inner=1">Link in a frame</a>`)));
  app.get("/pages/redirect", (c) => c.redirect(c.req.query("to") ?? "/pages/echo"));
  app.get("/pages/document.pdf", (c) =>
    c.body(new Uint8Array(pdf("Policy summary", ["Policy 123-4567890", "Valid until 31 December"])), 200, {
      "content-type": "application/pdf",
    }),
  );
  app.get("/pages/status/:status", (c) => {
    const status = Number(c.req.param("status")) as ContentfulStatusCode;
    return c.html(page("Error", html`<h1>${status}</h1>`), status);
  });

  app.get("/pages/partner/:name", (c) => c.html(page("Partner", html`<h1>A partner's offer</h1>`)));
  app.get("/pages/legal", (c) => c.html(page("Legal", html`<h1>Terms of use</h1>`)));

  /** Its picture never comes. */
  app.get("/pages/endless", (c) =>
    c.html(page("Endless", html`<h1>Still loading</h1><img alt="" src="/pages/never">`)),
  );
  app.get("/pages/never", () => new Promise<Response>(() => undefined));
  /** Hangs up. */
  app.get("/pages/gone", (c) => {
    (c.env as { incoming?: IncomingMessage }).incoming?.socket.destroy();
    return c.body(null, 500);
  });

  /** Those with a file of their own, such as "links". */
  app.get("/pages/:name{[a-zA-Z]+}", (c, next) => {
    const file = join(folder, `${c.req.param("name")}.html`);
    return existsSync(file) ? Promise.resolve(c.html(readFileSync(file, "utf8"))) : next();
  });
}
