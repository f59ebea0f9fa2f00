// What policies in Macau have paid so far.
import { html } from "hono/html";
import { insurerPage, type Language } from "./insurerPage";

const texts = {
  en: {
    title: "Historical rates",
    text: "How much of the dividends that we had shown at the sale our savings plans have paid.",
    note: "Past rates say nothing about future ones.",
    plans: ["Harbour Savings", "Harbour Savings Plus", "Lotus Income"],
    known: "These are your plans.",
    unknown: "Please log in to see your own plans first.",
  },
  zh: {
    title: "歷史派息率",
    text: "以下為儲蓄計劃實際派發紅利與銷售時預期紅利的比率。",
    note: "過往派息率並非未來表現的指標。",
    plans: ["海港儲蓄計劃", "海港儲蓄計劃升級版", "蓮花入息計劃"],
    known: "以下為您的計劃。",
    unknown: "登入後可優先查閱您的計劃。",
  },
};

const rates = ["98%", "101%", "94%"];

export function historicalRatesPage(language: Language, isKnown: boolean) {
  const t = texts[language];
  const content = html`
    <h1>${t.title}</h1>
    <p>${t.text}</p>
    <p><b>${isKnown ? t.known : t.unknown}</b></p>
    ${t.plans.map((plan, index) => html`<div class="card"><p>${plan}<br><b>2025: ${rates[index]}</b></p></div>`)}
    <p class="note">${t.note}</p>`;
  return insurerPage(language, t.title, content);
}
