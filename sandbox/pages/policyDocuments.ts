// The end of a policy's page: its papers, and help with it.
import { html } from "hono/html";
import type { Policy } from "../data/policies";
import type { Language } from "./insurerPage";

const texts = {
  en: {
    title: "Documents",
    contract: "Policy contract",
    statement: "Annual statement",
    guide: "How to claim",
    terms: "Terms of use",
    call: "Call us about this policy",
  },
  zh: {
    title: "文件",
    contract: "保單合約",
    statement: "周年結單",
    guide: "索償指南",
    terms: "使用條款",
    call: "致電查詢此保單",
  },
};

/** Life and general insurance keep their contracts in systems of their own. Others have their papers in the app. */
const contractSystems: Partial<Record<Policy["entityCode"], string>> = { LHK: "life", LMA: "life", GHK: "general" };

export function policyDocuments(language: Language, { policyNumber, entityCode }: Policy) {
  const system = contractSystems[entityCode];
  if (!system) return "";
  const t = texts[language];
  const documents = "/api/policy-documents";
  const links = [
    [t.contract, `${documents}/${system}/${policyNumber}`],
    [t.statement, `${documents}/shared/${policyNumber}/Statement%202026.pdf?type=genericDoc`],
    // The web view for general insurance leaves PDFs to iOS, and not every browser that plays one can show them.
    ...(system === "life" ? [[t.guide, `/web/${language}/claim-guide.pdf`]] : []),
    [t.terms, `/web/${language}/terms?target=blank`],
  ];
  return html`
    <h2>${t.title}</h2>
    <ul>${links.map(([label, address]) => html`<li><a href="${address}">${label}</a></li>`)}</ul>
    <a class="button" href="tel:+85225190000">${t.call}</a>`;
}
