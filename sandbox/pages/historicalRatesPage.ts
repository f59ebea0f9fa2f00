// The share of the illustrated dividends that savings plans in Macau paid last year.
import { html } from "hono/html";
import type { Customer } from "../data/customers";
import { lastYear } from "../days";
import { insurerPage, type Language } from "./pageLayout";

const texts = {
  en: {
    title: "Historical rates",
    text: "The share of the illustrated dividends that our savings plans have paid.",
    note: "Past rates are no guide to future ones.",
    of: (year: number) => `${year}: `,
    own: "Your plan",
    unknown: "Please log in to see your own plans first.",
  },
  zh: {
    title: "分紅實現率",
    text: "儲蓄計劃實際派發的紅利，佔建議書說明紅利的比率。",
    note: "過往的分紅實現率並非未來表現的指標。",
    of: (year: number) => `${year}年：`,
    own: "您的計劃",
    unknown: "登入後可優先查閱您的計劃。",
  },
};

const plans = [
  { en: "Harbour Savings Plan", zh: "海港儲蓄計劃", rate: "98%" },
  { en: "Evergreen Savings Plan", zh: "長青儲蓄計劃", rate: "101%" },
  { en: "Lotus Income Plan", zh: "蓮花入息計劃", rate: "94%" },
];

export function historicalRatesPage(language: Language, customer: Customer | undefined) {
  const t = texts[language];
  const own = customer?.policies
    .filter(({ entityCode }) => entityCode === "LMA")
    .map(({ policyName }) => policyName.en);
  const rows = plans.map((plan) => ({ ...plan, isOwn: Boolean(own?.includes(plan.en)) }));
  const sorted = rows.sort((a, b) => Number(b.isOwn) - Number(a.isOwn));
  const content = html`
    <h1>${t.title}</h1>
    <p>${t.text}</p>
    ${customer ? "" : html`<p><b>${t.unknown}</b></p>`}
    ${sorted.map(
      (plan) => html`<div class="card">
        ${plan.isOwn ? html`<p><b>${t.own}</b></p>` : ""}
        <p>${plan[language]}<br><b>${t.of(lastYear())}${plan.rate}</b></p>
      </div>`,
    )}
    <p class="note">${t.note}</p>`;
  return insurerPage(language, t.title, content);
}
