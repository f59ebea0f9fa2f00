// What the insurer's site says of one policy, to the customer whom the app has signed in.
import { html } from "hono/html";
import { HIDDEN_RIDER, type Policy } from "../data/policies";
import { findService } from "../data/services";
import { benefits } from "./benefits";
import { claimHistory } from "./claimHistory";
import { claimSteps } from "./claimSteps";
import { healthCards } from "./healthCard";
import { insurerPage, type Language } from "./insurerPage";
import { policyDocuments } from "./policyDocuments";
import { updateDetails, updateDetailsScript } from "./updateDetails";

const texts = {
  en: {
    number: "Policy number",
    lapsed: "This policy has matured or is no longer in force.",
    active: "This policy is in force.",
    riders: "Also covered",
    call: "Call us about this policy",
    unknown: "Please log in to see this policy.",
  },
  zh: {
    number: "保單號碼",
    lapsed: "此保單已期滿或失效。",
    active: "此保單現正生效。",
    riders: "附加保障",
    call: "致電查詢此保單",
    unknown: "請登入以查閱此保單。",
  },
};

type Part = (language: Language, policy: Policy) => ReturnType<typeof html> | string;

const riders: Part = (language, policy) => {
  const shown = (policy.riders ?? []).filter((rider) => rider.planCode !== HIDDEN_RIDER);
  if (shown.length === 0) return "";
  return html`<h2>${texts[language].riders}</h2><ul>${shown.map(({ planName }) => html`<li>${planName[language]}</li>`)}</ul>`;
};

const details: Part = (language, { policyNumber, policyName }) =>
  updateDetails(language, policyNumber, policyName[language]);

const whole: Part = (...policy) => html`${riders(...policy)}${policyDocuments(...policy)}${details(...policy)}`;

/** What customers come for, by the service that led them here. */
const parts = new Map<string, Part>([
  ["claimsubmit", claimSteps],
  ["claimhistory", claimHistory],
  ["checkcoverage", benefits],
  ["healthcard", healthCards],
  ["mycards", healthCards],
  ["documents", policyDocuments],
  ["changecontact", details],
  ["policyrenewal", (language) => html`<p>${findService("policyrenewal")?.text[language]}</p>`],
]);

/** `query` is what the app's link says, under the names that the settings give. */
export function policyPage(language: Language, query: Record<string, string>, policy: Policy | undefined) {
  const t = texts[language];
  const { policyNumber = "", feature = "", label = "" } = query;
  const title = policy?.policyName[language] ?? label;
  const state = policy && (policy.isLapsedPolicy === "Y" ? t.lapsed : t.active);
  const content = html`
    <h1>${title}</h1>
    <p>${state ?? t.unknown}</p>
    <div class="card"><p>${t.number}<br><b>${policyNumber}</b></p></div>
    ${policy && (parts.get(feature) ?? whole)(language, policy)}
    ${policy && html`<a class="button plain" href="tel:+85225190000">${t.call}</a>`}`;
  return insurerPage(language, title, content, policy && updateDetailsScript);
}
