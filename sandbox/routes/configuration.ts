// The configuration service and the system-status service. The app's own address selects the configuration:
// `/app?configuration=samples` for the sample screens, and `/app?configuration=welcome` for a start on the login
// feature's screen. With `/app?configuration=testers`, `userConfiguration.ts` adds the testers' tools after the
// sign-in.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import type { AppInfo } from "../data/configuration";
import { preLoginConfiguration } from "../data/preLoginConfiguration";
import { sampleConfiguration } from "../data/sampleConfiguration";
import { origin } from "../origin";

const nameIn = (address = "") => /[?&]configuration=(\w*)/.exec(address)?.[1];

/** Returns the name in the request's own address, which tests use, or else the name in the app's address. */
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
