// Explains how to claim from a policy whose claims can't be sent with the app's own form.
import { html } from "hono/html";
import type { Customer } from "../data/customers";
import type { Policy } from "../data/policy";
import { pageForm } from "./pageForm";
import type { Language } from "./pageLayout";

/**
 * Builds the heading, instructions and form shown for such a claim, as a fragment without a page
 * layout around it.
 */
const texts = {
  en: {
    title: "Make a claim",
    person: ["Keep the original receipts.", "Ask your doctor for a letter with the diagnosis."],
    property: [
      "Take photos of the damage before anything is repaired.",
      "Keep the receipts, and the police report if there is one.",
    ],
  },
  zh: {
    title: "申請索償",
    person: ["保留收據正本。", "請醫生發出列明診斷的證明書。"],
    property: ["於維修前拍下損毀情況。", "保留收據及警方報告（如有）。"],
  },
};

export function claimSteps(language: Language, { entityCode, policyNumber }: Policy, customer?: Customer) {
  const t = texts[language];
  // Only the entity code "GHK" gets the advice on damage and police reports. Any other code gets
  // the advice on receipts and a doctor's letter.
  const steps = entityCode === "GHK" ? t.property : t.person;
  // The policy number goes along as the form's subject, so the customer doesn't have to type it.
  return html`
    <h2>${t.title}</h2>
    <ul>${steps.map((step) => html`<li>${step}</li>`)}</ul>
    ${pageForm(language, { name: "claim", subject: policyNumber, customer })}`;
}
