// The back end that comes with the app: all of the insurer's servers on one port.
//
// To add routes, write `sandbox/routes/<subject>.ts`:
//
//   export function subjectRoutes(app: Hono<Env>): void {
//     app.get("/api/subject", (c) => c.json(subjects(c.var.browser)));
//   }
//
// and add it to the list below. Requests to it are recorded and obey the faults without further work. What a
// browser has for itself comes from `perBrowser` (browsers.ts), and records of any length live in `data/`.
// Addresses in replies start with `origin(c)`. Unit tests call the server without a port:
//
//   const sandbox = createSandbox();
//   await sandbox.request("/api/app-info");
import { type Context, Hono } from "hono";
import { type Env, identifyBrowser, recordRequest } from "./browsers";
import { playFault } from "./faults";
import { configurationRoutes } from "./routes/configuration";
import { contentRoutes } from "./routes/content";
import { controlRoutes } from "./routes/control";
import { framesRoutes } from "./routes/frames";
import { pagesRoutes } from "./routes/pages";
import { phoneFrameRoutes } from "./routes/phoneFrame";
import { reportRoutes, standInsRoutes } from "./routes/standIns";

export type Routes = (app: Hono<Env>) => void;

/** Answered in this order, and each recorded. */
const services: Routes[] = [configurationRoutes, pagesRoutes, contentRoutes, standInsRoutes];

/** The request's own scheme, host and port: the sandbox can run anywhere. */
export const origin = (c: Context): string => new URL(c.req.url).origin;

/** `appFiles` serves the app itself, built or from the bundler. Tests of the services go without. */
export function createSandbox(appFiles?: Routes): Hono<Env> {
  const app = new Hono<Env>();
  app.use(identifyBrowser);
  controlRoutes(app);
  phoneFrameRoutes(app);
  reportRoutes(app);
  appFiles?.(app);
  framesRoutes(app);
  app.use(recordRequest, playFault);
  for (const routes of services) routes(app);
  return app;
}
