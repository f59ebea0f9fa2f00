// Lets tests and testers control the back end.
//
//   POST /sandbox/faults {route, …}   sets a fault (`Fault` has all fields). {route} alone removes it
//   GET  /sandbox/faults              returns the faults that are set
//   GET  /sandbox/requests            returns the requests of this browser, oldest first
//   GET  /sandbox/switches            returns the switches beside the phone
//   POST /sandbox/reset               deletes all data of this browser
import type { Hono } from "hono";
import { type Env, resetBrowser } from "../browsers";
import { switches } from "../data/switches";
import { type Fault, setFault } from "../faults";

export function controlRoutes(app: Hono<Env>): void {
  app.post("/sandbox/faults", async (c) => {
    const fault = await c.req.json<Fault>().catch(() => undefined);
    if (typeof fault?.route !== "string") return c.json({ error: "A fault needs a route." }, 400);
    setFault(c.var.browser, fault);
    return c.json(c.var.browser.faults);
  });

  app.get("/sandbox/faults", (c) => c.json(c.var.browser.faults));
  app.get("/sandbox/switches", (c) => c.json(switches));
  app.get("/sandbox/requests", (c) => c.json(c.var.browser.requests));

  app.post("/sandbox/reset", (c) => {
    resetBrowser(c.var.browser);
    return c.body(null, 204);
  });
}
