// Gives each browser its own back end, with its own faults, recorded requests and customer data. A cookie identifies
// the browser.
import type { Context, MiddlewareHandler } from "hono";
import { getCookie, setCookie } from "hono/cookie";
import { parseBody } from "hono/utils/body";
import type { Fault } from "./faults";

/** The cookie with the browser's id. It must stay when the app clears its cookies. */
export const BROWSER_COOKIE = "sandbox-browser";

const MAX_RECORDS = 500;

export interface RecordedRequest {
  time: number;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: string;
  /** The HTTP status of the response, or 0 until there is one. */
  status: number;
}

export interface Browser {
  id: string;
  faults: Fault[];
  requests: RecordedRequest[];
  /** Data that routes store with `perBrowser`. */
  data: Map<unknown, unknown>;
}

export interface Env {
  Variables: { browser: Browser };
}

const browsers = new Map<string, Browser>();

function browserOf(id: string): Browser {
  const known = browsers.get(id);
  if (known) return known;
  const browser: Browser = { id, faults: [], requests: [], data: new Map() };
  browsers.set(id, browser);
  return browser;
}

/**
 * Returns a function that gets a browser's own copy of some data. `create` makes it at first use, and a reset deletes
 * it: `const accepted = perBrowser(() => new Set<string>())`, then in a route `accepted(c.var.browser).add("terms")`.
 */
export function perBrowser<T>(create: () => T): (browser: Browser) => T {
  const key = {};
  return ({ data }) => {
    if (!data.has(key)) data.set(key, create());
    return data.get(key) as T;
  };
}

export function resetBrowser(browser: Browser): void {
  browser.faults = [];
  browser.requests = [];
  browser.data.clear();
}

/** Returns true for the pages that people and browser tests open first. */
const isFirstPage = (c: Context) =>
  c.req.header("accept")?.includes("text/html") && /^\/(app|kit|sandbox\/.*)?$/.test(c.req.path);

/**
 * Finds the browser by its cookie, which only the first pages set. Callers without a cookie, such as phones and unit
 * tests, share one back end. If other pages set the cookie, too, an iPhone's web views would get another back end than
 * the app, since they have their own cookies.
 */
export const identifyBrowser: MiddlewareHandler<Env> = async (c, next) => {
  let id = getCookie(c, BROWSER_COOKIE) ?? "";
  if (!id && isFirstPage(c)) {
    id = crypto.randomUUID();
    setCookie(c, BROWSER_COOKIE, id, { path: "/", httpOnly: true, sameSite: "Lax" });
  }
  c.set("browser", browserOf(id));
  await next();
};

/** Keeps only the name, type and size of files: photos would fill the memory. */
function withoutContent(_name: string, part: unknown): unknown {
  const file = part as Partial<File> | null;
  return file?.arrayBuffer ? { fileName: file.name, type: file.type, size: file.size } : part;
}

async function bodyOf(request: Request): Promise<string> {
  const isForm = request.headers.get("content-type")?.startsWith("multipart/form-data");
  if (!isForm) return request.text();
  return JSON.stringify(await parseBody(request, { all: true }).catch(() => undefined), withoutContent) ?? "";
}

/** Records the request for `GET /sandbox/requests`. */
export const recordRequest: MiddlewareHandler<Env> = async (c, next) => {
  const { requests } = c.var.browser;
  const request: RecordedRequest = {
    time: Date.now(),
    method: c.req.method,
    path: c.req.path,
    query: c.req.query(),
    headers: c.req.header(),
    body: await bodyOf(c.req.raw.clone()),
    status: 0,
  };
  requests.push(request);
  if (requests.length > MAX_RECORDS) requests.shift();
  await next();
  request.status = c.res.status;
};
