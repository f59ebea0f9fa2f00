// Health cards, which members show at the doctor's: one for each person whom the policy covers.
import { html, raw } from "hono/html";
import { isInsuredToday, type Policy } from "../data/policy";
import type { Language } from "./pageLayout";

const texts = {
  en: {
    hint: "Show your card at any network doctor, and you pay nothing at the counter.",
    policy: "Policy",
    member: "Member",
    clinics: "Find a clinic",
  },
  zh: { hint: "向網絡醫生出示醫療卡，即可享免找數服務。", policy: "保單", member: "會員", clinics: "尋找診所" },
};

const style = `
  .member { display: flex; flex-direction: column; justify-content: space-between; gap: 16px; min-height: 200px; margin: 16px 0; padding: 20px; border-radius: 16px; color: #fff; background: linear-gradient(120deg, #00008f, #494df4) }
  .member > * { display: flex; flex-wrap: wrap; justify-content: space-between; gap: 4px 16px; margin: 0 }
  .member h2 { font-size: 22px; color: inherit }
  .member .brand { font-size: 20px; color: inherit }
`;

export function healthCards(language: Language, policy: Policy) {
  const t = texts[language];
  const { policyNumber, certificateNumber, policyName, insured = [] } = policy;
  const cards = insured.filter(isInsuredToday).map(
    ({ englishName, dependentNumber }) => html`
      <section class="member">
        <div><span class="brand">JOV</span><span>${policyName[language]}</span></div>
        <h2>${englishName}</h2>
        <div>
          <span>${t.policy}<br><b>${policyNumber}</b></span>
          <span>${t.member}<br><b>${certificateNumber}-${dependentNumber}</b></span>
        </div>
      </section>`,
  );
  return html`<style>${raw(style)}</style><p>${t.hint}</p>${cards}
    <button type="button" data-link="clinics">${t.clinics}</button>`;
}
