// The configuration service and the system-status service. The app's own address says which configuration it gets:
// `/app?configuration=samples` has the sample screens, `/app?configuration=welcome` starts on the login feature's own
// screen, and `/app?configuration=testers` has the testers' tools.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import type { AppInfo } from "../data/configuration";
import { preLoginConfiguration } from "../data/preLoginConfiguration";
import { sampleConfiguration } from "../data/sampleConfiguration";
import { origin } from "../origin";

const nameIn = (address = "") => /[?&]configuration=(\w*)/.exec(address)?.[1];

/** Tests ask for one by name, without the app. */
export const configurationName = (c: Context) => nameIn(c.req.url) ?? nameIn(c.req.header("referer"));

function configuration(c: Context): AppInfo {
  const name = configurationName(c);
  if (name === "samples") return sampleConfiguration(origin(c));
  if (name === "welcome") return preLoginConfiguration(origin(c), { module: "vimo-login", screen: "home" });
  return preLoginConfiguration(origin(c));
}

export function configurationRoutes(app: Hono<Env>): void {
  app.get("/api/app-info", (c) => c.json(configuration(c)));

  app.get("/api/system-status", (c) => {
    const { appVersion, systemStatus } = configuration(c);
    return c.json({ appVersion, systemStatus });
  });
}
