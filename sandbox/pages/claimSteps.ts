// How to claim from a policy whose claims the app doesn't take itself.
import { html } from "hono/html";
import type { Policy } from "../data/policies";
import type { Language } from "./insurerPage";

const texts = {
  en: {
    title: "How to claim",
    person: [
      "Ask your doctor for a letter with the diagnosis.",
      "Keep the original receipts.",
      "Call us within 90 days. We send you the form, and help you to fill it in.",
    ],
    property: [
      "Take photos of the damage before anything is repaired.",
      "Keep the receipts, and the police report if there is one.",
      "Call us within 30 days. We send somebody to look at the damage.",
    ],
  },
  zh: {
    title: "如何索償",
    person: ["請醫生發出列明診斷的證明書。", "保留收據正本。", "於90日內致電我們，我們會寄上索償表格並協助您填寫。"],
    property: ["於維修前拍下損毀情況。", "保留收據及警方報告（如有）。", "於30日內致電我們，我們會安排人員視察。"],
  },
};

export function claimSteps(language: Language, { entityCode }: Policy) {
  const t = texts[language];
  const steps = entityCode === "GHK" ? t.property : t.person;
  return html`
    <h2>${t.title}</h2>
    <ol>${steps.map((step) => html`<li>${step}</li>`)}</ol>`;
}
