// What the insurer's site says of one policy, to the customer whom the app has signed in.
import { html } from "hono/html";
import { HIDDEN_RIDER, type Policy } from "../data/policies";
import { insurerPage, type Language } from "./insurerPage";
import { policyDocuments } from "./policyDocuments";
import { updateDetails, updateDetailsScript } from "./updateDetails";

const texts = {
  en: {
    number: "Policy number",
    plan: "Plan code",
    lapsed: "This policy has matured or is no longer in force.",
    active: "This policy is in force.",
    riders: "Also covered",
    unknown: "Please log in to see this policy.",
  },
  zh: {
    number: "保單號碼",
    plan: "計劃編號",
    lapsed: "此保單已期滿或失效。",
    active: "此保單現正生效。",
    riders: "附加保障",
    unknown: "請登入以查閱此保單。",
  },
};

/** `query` is what the app's link says, under the names that the settings give. */
export function policyPage(language: Language, query: Record<string, string>, policy: Policy | undefined) {
  const t = texts[language];
  const { policyNumber = "", planCode = "", label = "" } = query;
  const title = policy?.policyName[language] ?? label;
  const state = policy && (policy.isLapsedPolicy === "Y" ? t.lapsed : t.active);
  const riders = (policy?.riders ?? []).filter((rider) => rider.planCode !== HIDDEN_RIDER);
  const riderList = html`<h2>${t.riders}</h2><ul>${riders.map(({ planName }) => html`<li>${planName[language]}</li>`)}</ul>`;
  const content = html`
    <h1>${title}</h1>
    <p>${state ?? t.unknown}</p>
    <div class="card">
      <p>${t.number}<br><b>${policyNumber}</b></p>
      ${planCode && html`<p>${t.plan}<br><b>${planCode}</b></p>`}
    </div>
    ${riders.length > 0 ? riderList : ""}
    ${policy ? policyDocuments(language, policy) : ""}
    ${policy && updateDetails(language, policyNumber, title)}`;
  return insurerPage(language, title, content, policy && updateDetailsScript);
}
