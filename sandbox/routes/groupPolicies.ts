// Group policies: their documents, their web pages, and the banners that the app shows over these.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { hasReceivedDocument } from "../claimDocuments";
import { findGroupPolicy, getRequestingCustomer } from "../customerPolicies";
import { bannersFor } from "../data/banners";
import { documentsOfGroupPolicy, findGroupDocument, getDocumentContent } from "../data/groupDocuments";
import { isDocumentMissing } from "../data/pastClaims";
import { origin } from "../origin";
import { groupPolicyPage } from "../pages/groupPolicyPages";
import { languageOf } from "../pages/pageLayout";
import { createPdf } from "../pdfDocuments";
import { markCardsSeen } from "../seenCards";
import { getRequestingCustomerId, requireToken } from "../tokens";
import { claims } from "./claims";

/**
 * Reads the policy from the two query parameters that the newer document routes and the banners
 * share. The older service and the web pages get the numbers elsewhere and call `findGroupPolicy`
 * themselves.
 */
const policyOf = (c: Context<Env>) => findGroupPolicy(c, c.req.query("policyNumber"), c.req.query("certificateNumber"));

/**
 * Lower-cases the value first, so that "ZH" and "zh" select the same language. The parameter's
 * name is an argument because the document routes call it `locale` and the banners `language`.
 */
const locale = (c: Context<Env>, name: string) => languageOf(c.req.query(name)?.toLowerCase());

export function groupPoliciesRoutes(app: Hono<Env>): void {
  const documents = "/api/group-documents/documents";
  app.get(documents, requireToken, (c) => {
    const language = locale(c, "locale");
    // A policy that isn't found still leads to a list here, whatever the data has for an undefined
    // number. The route for a single document answers 404 instead.
    const list = documentsOfGroupPolicy(policyOf(c)?.policyNumber).map(
      ({ documentId, kind, description, sortOrder }) => ({
        documentId,
        documentType: kind.type,
        description: description[language],
        sortOrder,
      }),
    );
    return c.json({ retrieveDocumentListResponse: { documents: list } });
  });

  app.get(`${documents}/:id`, requireToken, async (c) => {
    const policy = policyOf(c);
    const document = findGroupDocument(policy, c.req.param("id"));
    // Both checks are needed: the PDF is filled from the document and the policy together.
    if (!policy || !document) return c.notFound();
    // The file name travels in a header of its own. Spreading an undefined `fileName` adds
    // nothing, so documents without a name get no such header.
    return c.body(await createPdf(getDocumentContent(document, policy, locale(c, "locale"))), 200, {
      "content-type": "application/pdf",
      ...(document.fileName && { filename: document.fileName }),
    });
  });

  // The older document service. Its ids combine both numbers of a policy, and it returns files inside JSON.
  app.get("/api/eb/documents/", requireToken, (c) => {
    // For example, "EB067890-0042" gives "EB067890" and "0042". Without a `policyId`, the first
    // number is empty and the second undefined.
    const [policyNumber, certificateNumber] = (c.req.query("policyId") ?? "").split("-");
    const policy = findGroupPolicy(c, policyNumber, certificateNumber);
    const language = languageOf(c.req.header("accept-language"));
    return c.json(
      documentsOfGroupPolicy(policy?.policyNumber).map(({ documentId, description }) => ({
        id: documentId,
        description: description[language],
      })),
    );
  });

  app.get("/api/eb/documents/:id", requireToken, async (c) => {
    const id = c.req.param("id");
    // The address names a document but no policy, so this takes the customer's first policy that
    // has a document with this id. The PDF then shows that policy's data, even if a later policy
    // has the same document.
    const policy = getRequestingCustomer(c)?.policies.find((own) => findGroupDocument(own, id));
    const document = findGroupDocument(policy, id);
    if (!policy || !document) return c.notFound();
    // The reply needs a name in every case, so documents without one get this default.
    const { fileName: name = "document.pdf" } = document;
    const file = await createPdf(getDocumentContent(document, policy, languageOf(c.req.header("accept-language"))));
    // JSON can't hold bytes, so the file is sent as base64 text.
    return c.json({ name, content: Buffer.from(file).toString("base64") });
  });

  app.get("/api/banners", requireToken, (c) => {
    const page = c.req.query("featureName") ?? "";
    // Webinars are for all members, so the request for their banners names no policy.
    const own = getRequestingCustomer(c)?.policies.find(({ entityCode }) => entityCode === "DOD");
    // An empty number counts as none and selects `own`. A number that is sent but not found
    // doesn't fall back to `own`, so the banners are then chosen without a policy.
    const policy = c.req.query("policyNumber") ? policyOf(c) : own;
    // No banners if a claim still needs a document: the customer has probably come to add it.
    const needsDocument =
      page === "claimHistory" && policy && isDocumentMissing(policy, (id) => hasReceivedDocument(c.var.browser, id));
    return c.json(needsDocument ? [] : bannersFor(page, policy, locale(c, "language"), origin(c)));
  });

  // Without a token, these pages only show data from the link.
  app.get("/:language{en|zh}/duvir/eb/vimo/*", async (c, next) => {
    // A claim has to match both the customer and the link's policy. The link joins the two numbers
    // with a hyphen, as in "EB067890-0042".
    const sent = claims(c.var.browser).filter(
      ({ customer, metadata }) =>
        customer === getRequestingCustomerId(c) &&
        c.req.query("policy_number") === `${metadata.policyNumber}-${metadata.certificateNumber}`,
    );
    // Splitting "/en/duvir/eb/vimo/e-health-card" gives an empty part, then "en", "duvir", "eb"
    // and "vimo", so the page's own path starts at index 5. Joining the rest keeps paths with
    // several parts whole.
    const path = c.req.path.split("/").slice(5).join("/");
    const page = await groupPolicyPage(languageOf(c.req.param("language")), path, c.req.query(), {
      policyOf: (...numbers) => findGroupPolicy(c, ...numbers),
      sent,
      isComplete: (claimId) => hasReceivedDocument(c.var.browser, claimId),
    });
    // Opening this page is what ends the reminder about new health cards, which the push inbox
    // test checks. It is noted for the policy number in the link, exactly as it was sent.
    if (path === "e-health-card") markCardsSeen(c.var.browser, c.req.query("policy_number") ?? "");
    return page ? c.html(page) : next();
  });
}
