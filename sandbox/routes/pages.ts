// Pages for tests of the app's web view.
import { existsSync, readFileSync } from "node:fs";
import { join } from "node:path";
import type { Hono } from "hono";
import { html, raw } from "hono/html";
import type { Env } from "../browsers";
import { plainPage } from "../pages/plainPage";
import { createPdf } from "../pdfDocuments";

/**
 * Resolved from this file's folder, so it doesn't depend on where the server was started.
 */
const folder = join(__dirname, "../pages");

export function pagesRoutes(app: Hono<Env>): void {
  /** Shows the request that loaded it. */
  app.all("/pages/echo", async (c) => {
    // Reads the body as text whatever its type, so forms and JSON appear just as they were sent.
    const request = { method: c.req.method, url: c.req.url, headers: c.req.header(), body: await c.req.text() };
    const text = JSON.stringify(request, null, 2);
    // The `html` template escapes `text`, so markup in a header or body is shown instead of
    // becoming part of the page.
    return c.html(
      plainPage(
        "Echo",
        html`<h1>Echo</h1><a href="/pages/links">Links</a><pre style="white-space: pre-wrap">${text}</pre>`,
      ),
    );
  });

  /** A page for a frame inside another page. Opens the address in `leadsTo`, if there is one. */
  app.get("/pages/inner", (c) => {
    // Makes a JavaScript string literal of the address. Escaping "<" keeps a "</script>" in the
    // address from ending the script early. Without `leadsTo`, the literal is an empty string, and
    // the script's condition is false.
    const target = JSON.stringify(c.req.query("leadsTo") ?? "").replaceAll("<", "\\u003c");
    // The literal has to be inserted raw, since `html` would turn its quotes into entities and
    // break the script.
    const redirectScript = html`<script>if (${raw(target)}) location.assign(${raw(target)});</script>`;
    return c.html(plainPage("Inner", html`<a href="/pages/echo?inner=1">Link in a frame</a>${redirectScript}`));
  });
  app.get("/pages/redirect", (c) => c.redirect(c.req.query("to") ?? "/pages/echo"));
  app.get("/pages/document.pdf", async (c) => {
    const summary = await createPdf({
      title: "Policy summary",
      lines: ["Policy 123-4567890", "Valid until 31 December"],
    });
    return c.body(summary, 200, { "content-type": "application/pdf" });
  });
  app.get("/pages/partner/:name", (c) => c.html(plainPage("Partner", html`<h1>A partner's offer</h1>`)));
  app.get("/pages/legal", (c) => c.html(plainPage("Legal", html`<h1>Terms of use</h1>`)));

  /** Serves files from `sandbox/pages/`, such as "links.html". */
  app.get("/pages/:name{[a-zA-Z]+}", (c, next) => {
    // The route's pattern allows letters alone, so a name can't contain dots or slashes and lead
    // out of the folder. Fixed routes above, such as "echo", come first.
    const file = join(folder, `${c.req.param("name")}.html`);
    return existsSync(file) ? Promise.resolve(c.html(readFileSync(file, "utf8"))) : next();
  });
}
