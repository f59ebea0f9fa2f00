// Services that need the customer's token: an echo for tests, and the upload of a claim's documents.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { markDocumentReceived } from "../claimDocuments";
import { getRequestingCustomerId, requireToken } from "../tokens";

export function servicesRoutes(app: Hono<Env>): void {
  /** Returns the request that it received. */
  app.all("/api/services/echo", requireToken, async (c) =>
    c.json({
      customer: getRequestingCustomerId(c),
      method: c.req.method,
      query: c.req.query(),
      headers: c.req.header(),
      body: await c.req.text(),
    }),
  );

  /** Receives a document for a claim: "eb" for employee benefits, "pnc" for general insurance. */
  app.post("/api/claims/:line{eb|pnc}/documents", requireToken, async (c) => {
    const { document } = await c.req.json<{
      document?: { documentBase?: { content?: string; cartonNumber?: string } };
    }>();
    const { content, cartonNumber: claimId = "" } = document?.documentBase ?? {};
    if (!content || !c.req.header("x-jovhk-bundleid")) return c.json({ error: "No document" }, 400);
    markDocumentReceived(c.var.browser, claimId);
    return c.json({ documentId: crypto.randomUUID() });
  });
}
