// The configuration service and the system-status service.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { sampleConfiguration } from "../data/sampleConfiguration";
import { origin } from "../origin";

export function configurationRoutes(app: Hono<Env>): void {
  app.get("/api/app-info", (c) => c.json(sampleConfiguration(origin(c))));

  app.get("/api/system-status", (c) => {
    const { appVersion, systemStatus } = sampleConfiguration(origin(c));
    return c.json({ appVersion, systemStatus });
  });
}
