// Documents that a policy's page links to. Each of the insurer's systems sends them in its own format.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { getRequestingCustomer } from "../customerPolicies";
import { languageOf } from "../pages/pageLayout";
import { createPdf, type PdfContent } from "../pdfDocuments";
import { requireToken } from "../tokens";

const PDF = "application/pdf";

/**
 * Each kind needs a text in both languages, because `getDocumentContent` picks by kind and then by
 * language without a fallback.
 */
const papers = {
  contract: {
    en: { title: "Policy contract", text: "The plan insures you as long as its premiums are paid." },
    zh: { title: "保單合約", text: "只要按時繳付保費，您的保障持續有效。" },
  },
  statement: {
    en: { title: "Annual statement", text: "All premiums of the last year are paid. Nothing is due." },
    zh: { title: "週年結單", text: "過去一年的保費已全數繳付，並無欠款。" },
  },
};

/** Returns undefined if the policy isn't the customer's own. */
function getDocumentContent(c: Context<Env>, kind: keyof typeof papers): PdfContent | undefined {
  // Reads the number by its parameter name, and the language below likewise, so each route that
  // calls this has to name them `policyNumber` and `language`.
  const policy = getRequestingCustomer(c)?.policies.find(
    ({ policyNumber }) => policyNumber === c.req.param("policyNumber"),
  );
  if (!policy) return undefined;
  const language = languageOf(c.req.param("language"));
  const { title, text } = papers[kind][language];
  // The PDF's lines are the policy's name, its number and the sentence for this kind of document.
  return { title, lines: [policy.policyName[language], policy.policyNumber, text] };
}

export function policyDocumentsRoutes(app: Hono<Env>): void {
  const documents = "/api/policy-documents/:language{en|zh}";
  // The content type says nothing about the format here. The real type is in the disposition
  // header, from which the app has to read it. The name in the address has no effect on the file.
  app.get(`${documents}/life/:policyNumber/:name`, requireToken, async (c) => {
    const contract = getDocumentContent(c, "contract");
    if (!contract) return c.notFound();
    return c.body(await createPdf(contract), 200, {
      "content-type": "application/octet-stream",
      "content-disposition": `attachment; MIMEType=${PDF}`,
    });
  });

  // Sends the same contract as the route above, but as base64 text deep inside JSON. The file name
  // is the one from the address, unchanged.
  app.get(`${documents}/general/:policyNumber/:name`, requireToken, async (c) => {
    const contract = getDocumentContent(c, "contract");
    if (!contract) return c.notFound();
    const documentBase = { MIMEType: PDF, documentContent: Buffer.from(await createPdf(contract)).toString("base64") };
    const result = { fileName: c.req.param("name"), retrieveDocumentDetailsResponse: { documentBase } };
    return c.json({ documentDownloadResponse: { result } });
  });

  // The plainest of the three: the bytes themselves, with their real type. It is also the one that
  // sends the statement instead of the contract.
  app.get(`${documents}/shared/:policyNumber/:name`, requireToken, async (c) => {
    const statement = getDocumentContent(c, "statement");
    return statement ? c.body(await createPdf(statement), 200, { "content-type": PDF }) : c.notFound();
  });
}
