// The back end that comes with the app: all of the insurer's servers on one port.
//
// To add routes, write `sandbox/routes/<subject>.ts`:
//
//   export function subjectRoutes(app: Hono<Env>): void {
//     app.get("/api/subject", (c) => c.json(subjects(c.var.browser)));
//   }
//
// and add it to `services` below. Requests to it are then recorded, and faults work. Store each browser's data with
// `perBrowser` (browsers.ts), and put longer records into `data/`. Begin addresses in replies with `origin(c)`
// (origin.ts). Unit tests call the server without a port:
//
//   const sandbox = createSandbox();
//   await sandbox.request("/api/app-info");
import { Hono } from "hono";
import { type Env, identifyBrowser, recordRequest } from "./browsers";
import { applyFault } from "./faults";
import { campaignsRoutes } from "./routes/campaigns";
import { chatRoutes } from "./routes/chat";
import { claimsRoutes } from "./routes/claims";
import { configurationRoutes } from "./routes/configuration";
import { contentRoutes } from "./routes/content";
import { contentSiteRoutes } from "./routes/contentSite";
import { controlRoutes } from "./routes/control";
import { customerProfileRoutes } from "./routes/customerProfile";
import { customerStateRoutes } from "./routes/customerState";
import { documentsRoutes } from "./routes/documents";
import { faultyPagesRoutes } from "./routes/faultyPages";
import { framesRoutes } from "./routes/frames";
import { groupPoliciesRoutes } from "./routes/groupPolicies";
import { healthNewsRoutes } from "./routes/healthNews";
import { healthPoliciesRoutes } from "./routes/healthPolicies";
import { insurerPagesRoutes } from "./routes/insurerPages";
import { mockConfigurationRoutes } from "./routes/mockConfiguration";
import { pagesRoutes } from "./routes/pages";
import { partnerServicesRoutes } from "./routes/partnerServices";
import { phoneFrameRoutes } from "./routes/phoneFrame";
import { policiesRoutes } from "./routes/policies";
import { policyDocumentsRoutes } from "./routes/policyDocuments";
import { pushControlRoutes, pushInboxRoutes } from "./routes/pushInbox";
import { servicesRoutes } from "./routes/services";
import { shopRoutes } from "./routes/shop";
import { signInRoutes } from "./routes/signIn";
import { sitePagesRoutes } from "./routes/sitePages";
import { reportRoutes, standInsRoutes } from "./routes/standIns";
import { stepBonusRoutes } from "./routes/stepBonus";
import { stepBonusPagesRoutes } from "./routes/stepBonusPages";
import { tokensRoutes } from "./routes/tokens";
import { trackerRoutes } from "./routes/tracker";
import { userConfigurationRoutes } from "./routes/userConfiguration";
import { videosRoutes } from "./routes/videos";
import { webinarsRoutes } from "./routes/webinars";
import { wellnessRoutes } from "./routes/wellness";

export type Routes = (app: Hono<Env>) => void;

/** Requests to these are recorded, and faults apply to them. The first route that matches responds. */
const services: Routes[] = [
  configurationRoutes,
  faultyPagesRoutes,
  pagesRoutes,
  contentRoutes,
  standInsRoutes,
  pushInboxRoutes,
  tokensRoutes,
  servicesRoutes,
  customerStateRoutes,
  sitePagesRoutes,
  customerProfileRoutes,
  documentsRoutes,
  videosRoutes,
  signInRoutes,
  userConfigurationRoutes,
  policiesRoutes,
  healthPoliciesRoutes,
  groupPoliciesRoutes,
  policyDocumentsRoutes,
  claimsRoutes,
  insurerPagesRoutes,
  partnerServicesRoutes,
  shopRoutes,
  campaignsRoutes,
  healthNewsRoutes,
  contentSiteRoutes,
  webinarsRoutes,
  mockConfigurationRoutes,
  chatRoutes,
  trackerRoutes,
  stepBonusRoutes,
  stepBonusPagesRoutes,
  wellnessRoutes,
];

/** `appFiles` serves the app itself, from a build or from the bundler. Unit tests don't need it. */
export function createSandbox(appFiles?: Routes): Hono<Env> {
  const app = new Hono<Env>();
  app.use(identifyBrowser);
  controlRoutes(app);
  phoneFrameRoutes(app);
  reportRoutes(app);
  pushControlRoutes(app);
  appFiles?.(app);
  framesRoutes(app);
  app.use(recordRequest, applyFault);
  for (const routes of services) routes(app);
  return app;
}
