// The services behind the app's stand-ins for vendors' packages: analytics, telemetry, surveys, remote configuration
// and the waiting room. `/sandbox/services` lists the data that they received, and has switches for the waiting room.
//
// To play other responses, set faults, such as `{route: "/phone/waitingRoom/service", body: {state: "Waiting", before:
// 12}}`.
import type { Context, Hono } from "hono";
import { type Browser, type Env, perBrowser } from "../browsers";
import { remoteParameters, surveyQuestion } from "../data/standIns";
import { type Report, vendorServicesPage } from "../pages/vendorServicesPage";

const reports = perBrowser((): Report[] => []);
const answeredSurveys = perBrowser(() => new Set<string>());

/** Returns the name and content of a telemetry event, without the envelope around it. */
function telemetryItem(envelope: { data?: { baseType?: string; baseData?: Record<string, unknown> }; tags?: unknown }) {
  const { baseType = "", baseData = {} } = envelope.data ?? {};
  return { name: String(baseData.name ?? baseType), content: { ...baseData, tags: envelope.tags } };
}

/** Adds an entry to `/sandbox/services`. */
export const addReport = (browser: Browser, service: string, name: string, content: unknown): unknown =>
  reports(browser).push({ time: Date.now(), service, name, content });

export function reportRoutes(app: Hono<Env>): void {
  app.get("/sandbox/services", (c) =>
    c.req.header("accept")?.includes("text/html")
      ? c.html(vendorServicesPage(reports(c.var.browser), c.var.browser.faults))
      : c.json(reports(c.var.browser)),
  );
}

export function standInsRoutes(app: Hono<Env>): void {
  const record = (c: Context<Env>, service: string, name: string, content: unknown) =>
    addReport(c.var.browser, service, name, content);

  app.post("/phone/analytics", async (c) => {
    const { name, ...content } = await c.req.json();
    record(c, "analytics", name, content);
    return c.body(null, 204);
  });

  app.post("/phone/telemetry", async (c) => {
    const envelopes = [await c.req.json()].flat();
    for (const envelope of envelopes) {
      const { name, content } = telemetryItem(envelope);
      record(c, "telemetry", name, content);
    }
    return c.json({ itemsReceived: envelopes.length, itemsAccepted: envelopes.length, errors: [] });
  });

  app.get("/phone/remoteConfig", (c) => c.json(remoteParameters));

  app.post("/phone/surveys/:kind", async (c) => {
    const kind = c.req.param("kind");
    const content = await c.req.json();
    record(c, "surveys", kind, content);
    const answered = answeredSurveys(c.var.browser);
    if (kind === "answers") answered.add(content.interceptId);
    if (kind !== "evaluations") return c.body(null, 204);
    // Each survey is shown until the customer has answered it.
    const passed = !answered.has(content.interceptId);
    return c.json({ passed, question: passed ? surveyQuestion(content.strings?.Q_Language) : undefined });
  });

  app.post("/phone/waitingRoom/:queue", (c) =>
    c.json({ state: "Passed", token: `${c.req.param("queue")}-${crypto.randomUUID()}` }),
  );
}
