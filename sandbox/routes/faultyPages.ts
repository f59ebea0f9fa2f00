// Faulty pages that an app must cope with. `pages/troubles.html` has links to all of them.
import type { IncomingMessage } from "node:http";
import type { Context, Hono } from "hono";
import { html, raw } from "hono/html";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import { type Env, perBrowser } from "../browsers";
import { plainPage } from "../pages/plainPage";
import { createPdf } from "../pdfDocuments";

const receivedForms = perBrowser(() => ({ count: 0 }));

/** Adds the query by which the chat recognises its own frames, if the request has it. */
function withChatSource(c: Context, path: string): string {
  const source = c.req.query("source");
  return source ? `${path}?source=${source}` : path;
}

const scriptOf = (text: string) => html`<script>${raw(text)}</script>`;

/** A back button for pages that replace the chat, since the app shows none there. */
const backButton = html`<p><button type="button" onclick="history.back()">Back</button></p>`;

/** Shows whether the app has run its scripts in this page. It could have run them too early, in the page before. */
const scriptReport = scriptOf(`setTimeout(() => {
  document.getElementById("scripts").textContent = window.vimoReportsHistory ? "It has the app's scripts." : "It has none of the app's scripts.";
}, 1500);`);

const appointment = [
  "BEGIN:VCALENDAR",
  "VERSION:2.0",
  "PRODID:-//JOV//Appointments//EN",
  "BEGIN:VEVENT",
  "UID:appointment@jov.example",
  "DTSTAMP:20260105T020000Z",
  "DTSTART:20260112T020000Z",
  "DTEND:20260112T023000Z",
  "SUMMARY:Health check",
  "END:VEVENT",
  "END:VCALENDAR",
].join("\r\n");

/** Closes the connection without a reply. */
function hangUp(c: Context): Response {
  (c.env as { incoming?: IncomingMessage }).incoming?.socket.destroy();
  return c.body(null, 500);
}

function sendHalfPage(): Response {
  const half = `${plainPage("Half a page", html`<h1>Half a page</h1>${backButton}<p>The rest never comes.</p>`)}`;
  const body = new ReadableStream({
    start: (controller) => controller.enqueue(new TextEncoder().encode(half)),
    pull: (controller) => new Promise((done) => setTimeout(done, 50)).then(() => controller.error(new Error("cut"))),
  });
  return new Response(body, { headers: { "content-type": "text/html; charset=UTF-8" } });
}

export function faultyPagesRoutes(app: Hono<Env>): void {
  // ---- pages that open another one by themselves ----

  app.get("/pages/leadsOn", (c) => {
    const go = `setTimeout(() => location.replace(${JSON.stringify(withChatSource(c, "/pages/there"))}), ${Number(c.req.query("after"))});`;
    return c.html(plainPage("One moment", html`<h1>One moment…</h1>${scriptOf(go)}`));
  });
  app.get("/pages/there", (c) =>
    c.html(plainPage("There", html`<h1>You're there</h1><p id="scripts"></p>${backButton}${scriptReport}`)),
  );
  app.get("/pages/sendsForm", (c) =>
    c.html(
      plainPage(
        "One moment",
        html`<h1>One moment…</h1>
          <form action="${withChatSource(c, "/pages/form")}" method="post"></form>
          ${scriptOf("document.forms[0].submit();")}`,
      ),
    ),
  );
  app.post("/pages/form", (c) => {
    const forms = receivedForms(c.var.browser);
    forms.count += 1;
    return c.html(plainPage("Form", html`<h1>Form received</h1><p>It's number ${forms.count}.</p>${backButton}`));
  });

  // ---- addresses that don't return a page ----

  app.get("/pages/appointment.ics", (c) =>
    c.body(appointment, 200, {
      "content-type": "text/calendar",
      "content-disposition": 'attachment; filename="appointment.ics"',
    }),
  );
  app.get("/pages/statement", async (c) =>
    c.body(await createPdf({ title: "Annual statement", lines: ["Nothing is due."] }), 200, {
      "content-type": "application/pdf",
      "content-disposition": 'attachment; filename="statement.pdf"',
    }),
  );
  app.get("/pages/nothing", (c) => c.body(null, 204));

  // ---- pages that fail ----

  /** Never finishes loading, since its picture never arrives. */
  app.get("/pages/endless", (c) =>
    c.html(plainPage("Endless", html`<h1>Still loading</h1><img alt="" src="/pages/never">`)),
  );
  app.get("/pages/never", () => new Promise<Response>(() => undefined));
  app.get("/pages/broken", sendHalfPage);
  app.all("/pages/gone", hangUp);
  app.get("/pages/status/:status", (c) => {
    const status = Number(c.req.param("status")) as ContentfulStatusCode;
    return c.html(plainPage("Error", html`<h1>${status}</h1>`), status);
  });
  app.get("/pages/hotel.pdf", (c) => c.html(plainPage("Harbour Hotel", html`<h1>Welcome to our network</h1>`)));
}
