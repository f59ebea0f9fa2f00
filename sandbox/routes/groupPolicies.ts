// What belongs to a group policy: its papers, the banners of its pages, and the pages themselves.
import type { Context, Hono } from "hono";
import type { Env } from "../browsers";
import { bannersFor } from "../data/banners";
import { customerById, findGroupPolicy } from "../data/customers";
import { documentsOfGroupPolicy } from "../data/groupDocuments";
import { pdf } from "../data/pdf";
import { origin } from "../origin";
import { groupPolicyPage } from "../pages/groupPolicyPages";
import { languageOf } from "../pages/insurerPage";
import { customerOf, requireToken } from "../tokens";
import { claims } from "./claims";

const policyOf = (c: Context<Env>) =>
  findGroupPolicy(customerOf(c), c.req.query("policyNumber"), c.req.query("certificateNumber"));

const locale = (c: Context<Env>, name: string) => languageOf(c.req.query(name)?.toLowerCase());

export function groupPoliciesRoutes(app: Hono<Env>): void {
  const documents = "/api/group-documents/documents";
  app.get(documents, requireToken, (c) => {
    const language = locale(c, "locale");
    const list = documentsOfGroupPolicy(policyOf(c)?.policyNumber).map(({ fileName: _name, ...document }) => ({
      ...document,
      description: document.description[language],
    }));
    return c.json({ retrieveDocumentListResponse: { documents: list } });
  });

  app.get(`${documents}/:id`, requireToken, (c) => {
    const policy = policyOf(c);
    const document = documentsOfGroupPolicy(policy?.policyNumber).find(
      ({ documentId }) => documentId === c.req.param("id"),
    );
    if (!document) return c.notFound();
    const file = new Uint8Array(pdf(document.description.en, [`Policy ${policy?.policyNumber}`]));
    return c.body(file, 200, {
      "content-type": "application/pdf",
      ...(document.fileName && { filename: document.fileName }),
    });
  });

  app.get("/api/banners", requireToken, (c) => {
    const page = c.req.query("featureName") ?? "";
    // Those for webinars are for all members.
    const own = customerById(customerOf(c))?.policies.find(({ entityCode }) => entityCode === "DOD");
    const policy = c.req.query("policyNumber") ? policyOf(c) : own;
    return c.json(bannersFor(page, policy, locale(c, "language"), origin(c)));
  });

  // Asked without a token, they show nothing but what the link says.
  app.get("/:language{en|zh}/duvir/eb/vimo/*", async (c, next) => {
    const sent = claims(c.var.browser).filter(({ customer }) => customer === customerOf(c));
    const path = c.req.path.split("/").slice(5).join("/");
    const page = await groupPolicyPage(languageOf(c.req.param("language")), path, c.req.query(), sent);
    return page ? c.html(page) : next();
  });
}
