// The benefits of a medical plan.
import { html } from "hono/html";
import type { Policy } from "../data/policy";
import type { Language } from "./pageLayout";

const benefitRows = {
  en: (money: string) => [
    ["Visits to a doctor", `${money}400 each, 30 a year`],
    ["Visits to a specialist", `${money}800 each, 10 a year`],
    ["Chinese herbalists", `${money}250 each, 15 a year`],
    ["Stays in hospital", "80% of the bill"],
  ],
  zh: (money: string) => [
    ["普通科醫生", `每次${money}400，每年30次`],
    ["專科醫生", `每次${money}800，每年10次`],
    ["中醫", `每次${money}250，每年15次`],
    ["住院", "賬單的80%"],
  ],
};

/** Returns the benefits as lines for a PDF. */
export const benefitLines = (language: Language, money: string): string[] =>
  benefitRows[language](money).map((row) => row.join(language === "zh" ? "：" : ": "));

/** Returns the benefits as a list for a web page. Without a policy, the amounts are in Hong Kong dollars. */
export function benefits(language: Language, policy?: Policy) {
  const list = benefitRows[language](policy?.companyCode === "5" ? "MOP" : "HK$");
  return html`<dl class="rows">${list.map(([what, limit]) => html`<div><dt>${what}</dt><dd>${limit}</dd></div>`)}</dl>`;
}
