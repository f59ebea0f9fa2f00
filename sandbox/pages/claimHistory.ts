// The customer's claims for a policy of his own, and what has become of them.
import { html } from "hono/html";
import { pastClaims } from "../data/pastClaims";
import type { Policy } from "../data/policies";
import type { Language } from "./insurerPage";

const texts = {
  en: { none: "You have made no claims yet.", bill: (amount: string) => `Bill: HK$ ${amount}` },
  zh: { none: "您尚未提出任何索償。", bill: (amount: string) => `賬單：港幣${amount}元` },
};

const DAY_MS = 24 * 60 * 60 * 1000;

export function claimHistory(language: Language, { policyNumber }: Policy) {
  const t = texts[language];
  const claims = pastClaims.get(policyNumber);
  if (!claims) return html`<p>${t.none}</p>`;
  return html`${claims.map(({ daysAgo, visit, bill, outcome }) => {
    const date = new Date(Date.now() - daysAgo * DAY_MS).toLocaleDateString("en-GB");
    return html`<div class="card">
      <p><b>${visit[language]}</b><br>${date}<br>${t.bill(bill.toLocaleString("en"))}</p>
      <p>${outcome[language]}</p>
    </div>`;
  })}`;
}
