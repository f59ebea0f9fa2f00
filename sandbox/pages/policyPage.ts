// A policy's page on the insurer's site, for the customer whom the app has identified.
import { html } from "hono/html";
import type { Customer } from "../data/customers";
import { formNamed } from "../data/forms";
import { phones } from "../data/phones";
import type { Policy } from "../data/policy";
import { HIDDEN_RIDER } from "../data/products";
import type { Answers } from "../sentForms";
import { benefits } from "./benefits";
import { claimHistory, noClaims } from "./claimHistory";
import { claimSteps } from "./claimSteps";
import { clinicList, clinicListScript } from "./clinicsPage";
import { healthCards } from "./healthCard";
import { formConfirmation, pageFormScript } from "./pageForm";
import { callButton, insurerPage, type Language } from "./pageLayout";
import { policyDocuments } from "./policyDocuments";
import { policyRenewal } from "./policyRenewal";
import { changeDetailsButton, updateDetailsButton, updateDetailsScript } from "./updateDetailsButton";

const texts = {
  en: {
    number: "Policy number",
    lapsed: "This policy has matured or is no longer in force.",
    active: "This policy is in force.",
    riders: "Also covered",
    notDue: "We write to you 45 days before it ends. There's nothing to do until then.",
    unknown: "Please log in to see this policy.",
  },
  zh: {
    number: "保單號碼",
    lapsed: "此保單已期滿或失效。",
    active: "此保單現正生效。",
    riders: "附加契約",
    notDue: "我們會於期滿前45日通知您，現時無須辦理任何手續。",
    unknown: "請登入以查閱此保單。",
  },
};

interface PolicyVisit {
  customer?: Customer;
  /** The answers from the customer's last claim on this policy. */
  claim?: Answers;
}

type Part = (language: Language, policy: Policy, visit: PolicyVisit) => ReturnType<typeof html> | string;

const riders = (language: Language, policy: Policy) => {
  const shown = (policy.riders ?? []).filter((rider) => rider.planCode !== HIDDEN_RIDER);
  if (shown.length === 0) return "";
  return html`<h2>${texts[language].riders}</h2><ul>${shown.map(({ planName }) => html`<li>${planName[language]}</li>`)}</ul>`;
};

const details = (language: Language, { policyNumber, policyName }: Policy) =>
  changeDetailsButton(language, policyNumber, policyName[language]);

const renewal: Part = (language, policy, { customer }) => {
  const due = policyRenewal(language, policy, customer);
  if (!due) return html`<p>${texts[language].notDue}</p>`;
  return html`${due}${updateDetailsButton(language, policy.policyNumber, policy.policyName[language])}`;
};

const whole: Part = (language, policy, { customer }) => html`
  ${policyRenewal(language, policy, customer)}${riders(language, policy)}${policyDocuments(language, policy)}
  ${details(language, policy)}`;

const claims: Part = async (language, policy, { claim }) => {
  const earlier = await claimHistory(language, policy);
  if (!claim && !earlier) return noClaims(language);
  return html`${claim ? formConfirmation(language, formNamed("claim"), claim) : ""}${earlier}`;
};

const hotlines = {
  DOD: phones.groupMedical,
  G4HK: phones.health,
  GHK: phones.homeAndCar,
  LMA: phones.macau,
  LHK: phones.service,
};

/** The part of the page to show, by the service that opened it. Other services show `whole`. */
const parts = new Map<string, Part>([
  ["claimsubmit", (language, policy, { customer }) => claimSteps(language, policy, customer)],
  ["claimhistory", claims],
  ["searchdoctor", (language, _policy, { customer }) => clinicList(language, customer)],
  ["checkcoverage", benefits],
  ["healthcard", healthCards],
  ["mycards", healthCards],
  ["documents", policyDocuments],
  ["changecontact", details],
  ["policyrenewal", renewal],
]);

/** `query` comes from the app's link. The app's settings define its keys. */
export function policyPage(
  language: Language,
  query: Record<string, string>,
  policy: Policy | undefined,
  visit: PolicyVisit = {},
) {
  const t = texts[language];
  const { policyNumber = "", feature = "", label = "" } = query;
  const title = policy?.policyName[language] ?? label;
  const state = policy && (policy.isLapsedPolicy === "Y" ? t.lapsed : t.active);
  const content = html`
    <h1>${title}</h1>
    <p>${state ?? t.unknown}</p>
    <div class="card"><p>${t.number}<br><b>${policyNumber}</b></p></div>
    ${policy && (parts.get(feature) ?? whole)(language, policy, visit)}
    ${policy && callButton(language, hotlines[policy.entityCode], "plain")}`;
  return insurerPage(language, title, content, policy && updateDetailsScript + pageFormScript + clinicListScript);
}
