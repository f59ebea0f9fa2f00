// The services for the customer's configuration and record, and the one that logs when the customer unlocks the app.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { getRequestingCustomer } from "../customerPolicies";
import { customerRecord } from "../data/customerRecord";
import { userConfiguration } from "../data/userConfiguration";
import { origin } from "../origin";
import { requireToken } from "../tokens";
import { configurationName } from "./configuration";

export function userConfigurationRoutes(app: Hono<Env>): void {
  app.get("/api/user-config", requireToken, (c) => {
    const customer = getRequestingCustomer(c);
    if (!customer) return c.json({ error: "Unknown customer" }, 404);
    // A customer with a refusal gets its reason code in place of a configuration. Only this route
    // checks it; the customer record below is returned regardless.
    if (customer.refusal) return c.json({ response: { reasonCode: customer.refusal } }, 403);
    // The last argument is true only under the configuration named "testers"; the customer record
    // is built with the same flag.
    return c.json(userConfiguration(origin(c), customer, configurationName(c) === "testers"));
  });

  app.get("/api/customer", requireToken, (c) => {
    const customer = getRequestingCustomer(c);
    if (!customer) return c.json({ error: "Unknown customer" }, 404);
    return c.json({ retrieveLoginInformation: customerRecord(customer, configurationName(c) === "testers") });
  });

  // Nothing is stored: any request with an accepted token gets the same reply, and its body isn't
  // read.
  app.post("/api/login-log", requireToken, (c) => c.json({ status: "noted" }));
}
