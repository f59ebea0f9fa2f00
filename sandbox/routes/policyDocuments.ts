// The papers behind a policy's page. Each of the insurer's systems wraps them in its own way.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { pdf } from "../data/pdf";
import { customerWhoAsks } from "../foundPolicies";
import { requireToken } from "../tokens";

const PDF = "application/pdf";

/** Customers get the papers of their own policies. */
const policyOf = (c: Context<Env>) =>
  customerWhoAsks(c)?.policies.find(({ policyNumber }) => policyNumber === c.req.param("policyNumber"));

export function policyDocumentsRoutes(app: Hono<Env>): void {
  app.get("/api/policy-documents/life/:policyNumber", requireToken, (c) => {
    const policy = policyOf(c);
    if (!policy) return c.notFound();
    const file = new Uint8Array(pdf(policy.policyName.en, [`Contract of policy ${policy.policyNumber}`]));
    const disposition = `attachment; filename="Contract ${policy.policyNumber}"; MIMEType=${PDF}`;
    return c.body(file, 200, { "content-type": "application/octet-stream", "content-disposition": disposition });
  });

  app.get("/api/policy-documents/general/:policyNumber", requireToken, (c) => {
    const policy = policyOf(c);
    if (!policy) return c.notFound();
    const documentContent = pdf(policy.policyName.en, [`Contract of policy ${policy.policyNumber}`]).toString("base64");
    const documentBase = { MIMEType: PDF, documentContent };
    const result = { fileName: `保單 ${policy.policyNumber}`, retrieveDocumentDetailsResponse: { documentBase } };
    return c.json({ documentDownloadResponse: { result } });
  });

  app.get("/api/policy-documents/shared/:policyNumber/:name", requireToken, (c) => {
    const policy = policyOf(c);
    if (!policy) return c.notFound();
    const file = new Uint8Array(pdf("Annual statement", [`Policy ${policy.policyNumber}`, "Nothing is due."]));
    return c.body(file, 200, { "content-type": PDF, filename: c.req.param("name") });
  });

  app.get("/web/:language{en|zh}/claim-guide.pdf", (c) =>
    c.body(new Uint8Array(pdf("How to claim", ["1. Keep the receipt.", "2. Send us a photo of it."])), 200, {
      "content-type": PDF,
    }),
  );
}
