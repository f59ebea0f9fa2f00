// A small store for each customer: texts by channel and key, kept as they came.
import type { Hono } from "hono";
import { type Env, perBrowser } from "../browsers";
import { customers } from "../data/customers";
import { acceptedTerms, TERMS_CHANNEL, TERMS_KEY } from "../data/terms";
import { customerOf, requireToken } from "../tokens";

interface Entry {
  channelCode: string;
  custKey: string;
  custValue: string;
}

const idOf = (...parts: (string | undefined)[]) => JSON.stringify(parts);

const values = perBrowser(() => {
  const accepted = customers.filter(({ hasAcceptedTerms }) => hasAcceptedTerms);
  return new Map(accepted.map(({ jovId }) => [idOf(jovId, TERMS_CHANNEL, TERMS_KEY), acceptedTerms]));
});

export function customerStateRoutes(app: Hono<Env>): void {
  const path = "/api/customer-state";
  app.use(path, requireToken);

  app.get(path, (c) => {
    const { channel, custKey } = c.req.query();
    const custValue = values(c.var.browser).get(idOf(customerOf(c), channel, custKey));
    return c.json(custValue === undefined ? [] : [{ custKey, custValue }]);
  });

  app.post(path, async (c) => {
    const { insertCustomerStateRequest: entry } = await c.req.json<{ insertCustomerStateRequest?: Entry }>();
    if (typeof entry?.custValue !== "string") return c.json({ error: "No value" }, 400);
    values(c.var.browser).set(idOf(customerOf(c), entry.channelCode, entry.custKey), entry.custValue);
    return c.json({ status: "saved" });
  });
}
