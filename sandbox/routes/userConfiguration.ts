// The service that knows which features a customer has, and the one that notes unlockings of the app.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { customers } from "../data/customers";
import { userConfiguration } from "../data/userConfiguration";
import { origin } from "../origin";
import { customerOf, requireToken } from "../tokens";

export function userConfigurationRoutes(app: Hono<Env>): void {
  app.get("/api/user-config", requireToken, (c) => {
    const customer = customers.find(({ jovId }) => jovId === customerOf(c));
    if (!customer) return c.json({ error: "Unknown customer" }, 404);
    if (customer.refusal) return c.json({ response: { reasonCode: customer.refusal } }, 403);
    return c.json(userConfiguration(origin(c), customer));
  });

  app.post("/api/login-log", requireToken, (c) => c.json({ status: "noted" }));
}
