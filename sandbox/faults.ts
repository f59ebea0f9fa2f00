// Faults that a browser can set for a route: another status or body, a late reply, half a reply, or the reply of
// another server.
import { setTimeout as wait } from "node:timers/promises";
import type { Context, MiddlewareHandler } from "hono";
import { proxy } from "hono/proxy";
import type { ContentfulStatusCode } from "hono/utils/http-status";
import type { Browser, Env } from "./browsers";

export interface Fault {
  /** A path, or "POST /path" for only one method. A "*" at the end matches any ending. */
  route: string;
  status?: number;
  /** Milliseconds before the reply. */
  delay?: number;
  /** A string is sent as an HTML page, anything else as JSON. */
  body?: unknown;
  /** The address of a server that replies instead of the sandbox, at the same path, such as "http://localhost:8080". */
  server?: string;
  /** True if the connection breaks in the middle of the reply. */
  cut?: boolean;
  /** The number of requests that get the fault. Without it, all do until the fault is removed. */
  times?: number;
}

/** Replaces the route's earlier fault. A fault that changes nothing only removes it. */
export function setFault(browser: Browser, fault: Fault): void {
  browser.faults = browser.faults.filter((other) => other.route !== fault.route);
  const { status, delay, body, server, cut } = fault;
  if ([status, delay, body, server, cut].some((change) => change !== undefined)) browser.faults.push(fault);
}

function matches({ route }: Fault, method: string, path: string): boolean {
  const wanted = route.startsWith("/") ? path : `${method} ${path}`;
  return route.endsWith("*") ? wanted.startsWith(route.slice(0, -1)) : wanted === route;
}

/** Returns the fault for this request, and counts it down. */
function takeFault(browser: Browser, method: string, path: string): Fault | undefined {
  const fault = browser.faults.find((candidate) => matches(candidate, method, path));
  if (fault?.times === undefined) return fault;
  fault.times -= 1;
  if (fault.times <= 0) browser.faults = browser.faults.filter((other) => other !== fault);
  return fault;
}

async function cutInHalf(reply: Response): Promise<Response> {
  const content = new Uint8Array(await reply.arrayBuffer());
  const half = new ReadableStream<Uint8Array>({
    start: (controller) => controller.enqueue(content.subarray(0, content.length / 2)),
    async pull(controller) {
      // Waits until the first half is sent. Otherwise, the server would turn the whole reply into an error.
      await wait(50);
      controller.error("A fault has broken the connection.");
    },
  });
  return new Response(half, reply);
}

async function forwardTo(c: Context<Env>, server: string): Promise<Response> {
  const address = c.req.url.replace(/^\w+:\/\/[^/]+/, server);
  const headers = { ...c.req.header(), host: undefined, connection: undefined };
  try {
    // The browser must follow redirects itself: a sign-in ends with one, and the app reads its address.
    const reply = await proxy(address, { raw: c.req.raw, headers, redirect: "manual" });
    const location = reply.headers.get("location");
    // If the other server redirects to itself, the redirect goes to the sandbox's address instead: the app can't follow
    // a sign-in on another origin.
    if (location?.startsWith(`${server}/`)) reply.headers.set("location", location.slice(server.length));
    return reply;
  } catch (error) {
    const { message, cause } = error as Error;
    const reason = `${address} can't be reached: ${(cause as Error | undefined)?.message || cause || message}`;
    console.error(reason);
    return c.json({ error: reason }, 502);
  }
}

export const applyFault: MiddlewareHandler<Env> = async (c, next) => {
  const fault = takeFault(c.var.browser, c.req.method, c.req.path);
  if (!fault) return next();
  if (fault.delay) await wait(fault.delay);
  if (fault.cut) {
    await next();
    c.res = await cutInHalf(c.res);
    return;
  }
  if (fault.server) return forwardTo(c, fault.server);
  if (fault.status === undefined && fault.body === undefined) return next();
  // Responses with these statuses have no body.
  if (fault.status === 204 || fault.status === 304) return c.body(null, fault.status);
  const status = (fault.status ?? 200) as ContentfulStatusCode;
  const body = fault.body ?? { error: `A fault has set the status ${status}.` };
  return typeof body === "string" ? c.html(body, status) : c.json(body, status);
};
