// Links to a policy's documents.
import { html } from "hono/html";
import type { Policy } from "../data/policy";
import { lastYear } from "../days";
import type { Language } from "./pageLayout";

const texts = {
  en: {
    title: "Documents",
    contract: "Policy contract",
    statement: "Annual statement",
    benefits: "Table of benefits",
    guide: "How to claim",
    terms: "Terms of use",
  },
  zh: {
    title: "文件",
    contract: "保單合約",
    statement: "週年結單",
    benefits: "保障表",
    guide: "索償指南",
    terms: "使用條款",
  },
};

/**
 * The systems that store contracts, by company. Companies that aren't listed only have documents that are the same for
 * all members.
 */
const contractSystems: Partial<Record<Policy["entityCode"], string>> = { LHK: "life", LMA: "life", GHK: "general" };

export function policyDocuments(language: Language, { policyNumber, entityCode }: Policy) {
  const system = contractSystems[entityCode];
  const t = texts[language];
  const document = (from: string, name: string) =>
    `/api/policy-documents/${language}/${from}/${policyNumber}/${encodeURIComponent(name)}`;
  const leaflet = (name: string) => `/api/public/documents/${language}/${name}.pdf`;
  const links = [
    ...(system
      ? [
          [t.contract, document(system, `${t.contract} ${policyNumber}`)],
          [t.statement, `${document("shared", `${t.statement} ${lastYear()}.pdf`)}?type=genericDoc`],
        ]
      : [[t.benefits, leaflet("care-plus")]]),
    // Not for general insurance: its web page screen leaves PDFs to iOS, and some browsers that simulate iOS can't show
    // them.
    ...(system !== "general" ? [[t.guide, leaflet("claim-guide")]] : []),
    [t.terms, `/web/${language}/terms?target=blank`],
  ];
  return html`
    <h2>${t.title}</h2>
    <ul>${links.map(([label, address]) => html`<li><a href="${address}">${label}</a></li>`)}</ul>`;
}
