// Prepares pages for the app's frames. Adds a script to each page, with which the frame behaves like a phone's web
// view.
//
//   POST /phone/frame {request: {url, method?, headers?, body?} as JSON}   loads a page with headers or as a form
//   DELETE /phone/cookies                                                  deletes the web views' cookies
import { readFileSync } from "node:fs";
import { join } from "node:path";
import type { Context, Hono } from "hono";
import { getCookie, setCookie } from "hono/cookie";
import { html, raw } from "hono/html";
import { BROWSER_COOKIE, type Env } from "../browsers";

const script = join(__dirname, "../pages/frame.js");

interface PageRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

/** `address` is the page's real address, if the frame has loaded it from another one. */
const scriptTag = (address = "") => html`<script src="/phone/frame.js" data-address="${address}"></script>`;

const withScript = (page: string, address?: string): string =>
  page.replace(/^\s*(<!doctype[^>]*>)?/i, (start) => `${start}${scriptTag(address)}`);

/**
 * Returns a page that opens a redirect's target by script. The app can then refuse the new address first, which is
 * impossible with redirects in frames.
 */
function redirectPage(target: string, address?: string) {
  const literal = JSON.stringify(target).replaceAll("<", "\\u003c");
  return html`<!doctype html>${scriptTag(address)}<script>location.replace(${raw(literal)})</script>`.toString();
}

/**
 * Resolves with the reply's text. If the connection breaks, resolves with the part that has arrived, which phones show,
 * too.
 */
async function textOf(reply: Response): Promise<string> {
  const decoder = new TextDecoder();
  let text = "";
  try {
    for await (const part of reply.body ?? []) text += decoder.decode(part, { stream: true });
  } catch {
    // The connection broke.
  }
  return text;
}

/**
 * Returns an empty reply, so that the frame keeps its page. The cookie tells the app which file the page has opened
 * (platform/webView/frameFiles.ts).
 */
const fileReply = (url: string) =>
  new Response(null, {
    status: 204,
    headers: { "set-cookie": `frame-file=${encodeURIComponent(`${Date.now()} ${url}`)}; path=/; max-age=10` },
  });

/** Resolves with the reply that a frame gets instead of this one. */
async function forFrame(reply: Response, url: string, address?: string): Promise<Response> {
  if (reply.headers.get("content-disposition")?.startsWith("attachment")) return fileReply(url);
  const target = reply.status >= 300 && reply.status < 400 ? reply.headers.get("location") : null;
  const isPage = reply.headers.get("content-type")?.startsWith("text/html");
  if (target === null && !isPage) return reply;

  const headers = new Headers(reply.headers);
  headers.delete("content-length");
  headers.delete("location");
  headers.set("content-type", "text/html; charset=UTF-8");
  if (target === null) return new Response(withScript(await textOf(reply), address), { status: reply.status, headers });
  return new Response(redirectPage(new URL(target, url).href, address), { status: 200, headers });
}

/** Sends the page's request with the browser's own headers and cookies. */
function relay(app: Hono<Env>, c: Context<Env>, { url, method = "GET", headers = {}, body }: PageRequest) {
  const all = new Headers(c.req.header());
  for (const name of ["accept", "content-length", "content-type", "sec-fetch-dest"]) all.delete(name);
  if (body) all.set("content-type", "application/x-www-form-urlencoded");
  for (const [name, value] of Object.entries(headers)) all.set(name, value);
  return app.request(url, { method, headers: all, body: method === "GET" ? undefined : body });
}

/**
 * Returns true if the page is for a frame. Without https, browsers send `sec-fetch-dest` only to localhost. Other
 * addresses get the script in every page, since it does nothing outside a frame.
 */
function isForFrame(c: Context): boolean {
  const purpose = c.req.header("sec-fetch-dest");
  return purpose ? purpose === "iframe" : Boolean(c.req.header("accept")?.startsWith("text/html"));
}

export function framesRoutes(app: Hono<Env>): void {
  app.get("/phone/frame.js", (c) => c.body(readFileSync(script, "utf8"), 200, { "content-type": "text/javascript" }));

  app.post("/phone/frame", async (c) => {
    const { request } = await c.req.parseBody();
    const wanted = JSON.parse(String(request)) as PageRequest;
    if (new URL(wanted.url).origin !== new URL(c.req.url).origin) return c.text("Only the sandbox's own pages.", 400);
    return forFrame(await relay(app, c, wanted), wanted.url, wanted.url);
  });

  // Keeps the cookie that identifies the browser: it belongs to the sandbox, not to a page.
  app.delete("/phone/cookies", (c) => {
    for (const name of Object.keys(getCookie(c))) {
      if (name !== BROWSER_COOKIE) setCookie(c, name, "", { path: "/", maxAge: 0 });
    }
    return c.body(null, 204);
  });

  app.use(async (c, next) => {
    await next();
    if (!isForFrame(c)) return;
    const page = await forFrame(c.res, c.req.url);
    if (page === c.res) return;
    // Without this, Hono adds the old reply's headers to the new one.
    c.res = undefined;
    c.res = page;
  });
}
