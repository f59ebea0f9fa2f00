// A small store for each customer. It holds texts by channel and key, exactly as the app sent them.
import type { Context, Hono } from "hono";
import { type Browser, type Env, perBrowser } from "../browsers";
import { storedStates } from "../data/customerState";
import { CONSENT_KEY } from "../data/trackerConsents";
import { getRequestingCustomerId, requireToken } from "../tokens";
import { registerIfRefused } from "../trackerAccounts";

interface Entry {
  channelCode: string;
  custKey: string;
  custValue: string;
}

const idOf = (...parts: (string | undefined)[]) => JSON.stringify(parts);

const values = perBrowser(
  () => new Map(storedStates.map(({ jovId, channel, key, value }) => [idOf(jovId, channel, key), value])),
);

/** Stores a value for the customer. For routes that simulate the insurer's other systems. */
export function storeState(browser: Browser, jovId: string, channel: string, key: string, value: string): void {
  values(browser).set(idOf(jovId, channel, key), value);
}

/** Returns a value that the app or another route has stored for the customer. */
export const storedState = (browser: Browser, jovId: string, channel: string, key: string): string | undefined =>
  values(browser).get(idOf(jovId, channel, key));

export function customerStateRoutes(app: Hono<Env>): void {
  const path = "/api/customer-state";
  app.use(`${path}/*`, requireToken);

  const read = (c: Context<Env>, channel?: string, custKey?: string) => {
    const custValue = values(c.var.browser).get(idOf(getRequestingCustomerId(c), channel, custKey));
    return c.json(custValue === undefined ? [] : [{ custKey, custValue }]);
  };
  app.get(path, (c) => read(c, c.req.query("channel"), c.req.query("custKey")));
  // The same response, but each key has its own path, so that a fault can affect only one of them.
  app.get(`${path}/:channel/:custKey`, (c) => read(c, c.req.param("channel"), c.req.param("custKey")));

  app.post(path, async (c) => {
    const { insertCustomerStateRequest: entry } = await c.req.json<{ insertCustomerStateRequest?: Entry }>();
    if (typeof entry?.custValue !== "string") return c.json({ error: "No value" }, 400);
    values(c.var.browser).set(idOf(getRequestingCustomerId(c), entry.channelCode, entry.custKey), entry.custValue);
    if (entry.custKey === CONSENT_KEY) registerIfRefused(c.var.browser, getRequestingCustomerId(c));
    return c.json({ status: "saved" });
  });
}
