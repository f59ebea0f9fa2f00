// The pages of the step bonus. They tell what came with their links, for whoever tries those.
import { html, raw } from "hono/html";
import { phones } from "../data/phones";
import type { Policy } from "../data/policy";
import { appBridge } from "./appBridge";
import { callButton, hero, insurerPage, type Language } from "./insurerPage";

const texts = {
  en: {
    bonus: "Your step bonus",
    stranger: "Please open this page from the app.",
    none: "None of your plans takes part in the step bonus. You can follow your steps all the same.",
    joined: "Has joined",
    open: "Hasn't joined yet",
    join: "Join with this policy",
    membership: "Membership",
    summary: "This year",
    lastYear: "Last year",
    choose: "All my policies",
    rules: "How the bonus works",
    save: "What you can save",
    support: "Ask us",
    days: "0 of 200 days",
    daysOf: (year: string) => `Policy year ${year}: 143 of 200 days`,
    policy: "Policy number",
    company: "Company",
    plan: "Plan",
    unknown: "We don't know this policy of yours.",
    start: "Get started",
    leaflet: "Read all the rules",
    year: "What is a policy year?",
  },
  zh: {
    bonus: "您的步數獎賞",
    stranger: "請從應用程式開啟此頁面。",
    none: "您的計劃並未參與步數獎賞，但您仍可查看步數。",
    joined: "已參加",
    open: "尚未參加",
    join: "以此保單參加",
    membership: "會籍",
    summary: "本年度",
    lastYear: "上年度",
    choose: "所有保單",
    rules: "了解獎賞計劃",
    save: "可節省的保費",
    support: "聯絡我們",
    days: "200日中已達標0日",
    daysOf: (year: string) => `${year}保單年度：200日中已達標143日`,
    policy: "保單號碼",
    company: "公司",
    plan: "計劃",
    unknown: "找不到您的這份保單。",
    start: "立即開始",
    leaflet: "閱讀所有規則",
    year: "甚麼是保單年度？",
  },
};

/** Opens a link of the app. */
function button(path: string, text: string, { look = "plain", ...query }: Record<string, string> = {}) {
  const values = String(new URLSearchParams(query));
  return html`<button type="button" class="${look}" data-link="${path}${values && `?${values}`}">${text}</button>`;
}

const script = `${appBridge}
  for (const button of document.querySelectorAll("[data-link]"))
    button.addEventListener("click", () => goTo(button.dataset.link));`;

/** The customer can join on the app's own pages above this one. */
const showNews = `
  onMessage(({ payload }) => payload?.type === "UPDATE_CONSENT_SUCCESS" && location.reload());`;

const style = `
  .card .links { margin-top: 0; text-align: left }
  .links button { display: inline-block; width: auto; margin: 0; padding: 11px 16px 11px 0; border: 0 }
`;

export interface BonusPolicy {
  policy: Policy;
  isJoined: boolean;
}

const planOf = ({ corvelPolicyFlag }: Policy) => (corvelPolicyFlag === "Y" ? "CORVEL" : "TRELLAN");

function policyCard(language: Language, { policy, isJoined }: BonusPolicy) {
  const t = texts[language];
  const { policyNumber, entityCode, policyName } = policy;
  const query = { policyNumber, entityCode };
  const membershipYear = String(new Date().getFullYear() - 1);
  const ways = isJoined
    ? html`<p class="links">
        ${button("vimo-vhis/membership", t.membership, query)}
        ${button(`vimo-vhis/summary-${planOf(policy)}`, t.summary, query)}
        ${button("vimo-vhis-membership/summary", t.lastYear, { ...query, membershipYear })}
      </p>`
    : button("aktivo-onboarding/jov-goal", t.join, { policyNumber });
  return html`<section class="card">
    <h2 style="margin-top: 0">${policyName[language]}</h2>
    <p>${policyNumber}<br>${isJoined ? t.joined : t.open}</p>
    ${ways}
  </section>`;
}

/** Without policies nobody has signed in. */
export function dashboardPage(language: Language, policies: readonly BonusPolicy[] | undefined) {
  const t = texts[language];
  if (!policies) return insurerPage(language, t.bonus, html`<h1>${t.bonus}</h1><p>${t.stranger}</p>`);
  const content = html`
    <style>${raw(style)}</style>
    <h1>${t.bonus}</h1>
    ${policies.length > 0 ? policies.map((policy) => policyCard(language, policy)) : html`<p>${t.none}</p>`}
    ${policies.length > 1 ? button("vimo-vhis/multiple-policies", t.choose) : ""}
    ${button("vimo-vhis/rules", t.rules)}
    ${button("vimo-common", t.save, { disclaimer: "vhis" })}
    ${button("vimo-vhis/vhis-support", t.support)}`;
  return insurerPage(language, t.bonus, content, script + showNews);
}

interface PolicyQuery {
  policy?: string;
  entity?: string;
  plan?: string;
  year?: string;
}

const companies: Record<string, Record<Language, string>> = {
  LHK: { en: "JOV Life, Hong Kong", zh: "JOV 人壽（香港）" },
  LMA: { en: "JOV Life, Macau", zh: "JOV 人壽（澳門）" },
};

/** What one policy has earned: as a member, or in a year. */
export function bonusPolicyPage(
  language: Language,
  { kind, query, own }: { kind: "membership" | "summary"; query: PolicyQuery; own: BonusPolicy | undefined },
) {
  const t = texts[language];
  const { policy = "", entity = "", plan = "", year } = query;
  const content = html`
    <h1>${year ? t.lastYear : t[kind]}</h1>
    <p>${own ? (year ? t.daysOf(year) : t.days) : t.unknown}</p>
    <div class="card" ${policy ? "" : "hidden"}>
      <p>${t.policy}<br><b>${policy}</b></p>
      <p>${t.company}<br><b>${companies[entity]?.[language] ?? entity}</b></p>
      ${plan && html`<p>${t.plan}<br><b>${plan[0]}${plan.slice(1).toLowerCase()}</b></p>`}
    </div>`;
  return insurerPage(language, t[kind], content);
}

const rules = {
  en: {
    trellan: "With a Trellan plan, the bonus is 10% of the year's premium, and lowers the next one.",
    corvel: "With a Corvel plan, the bonus is 15% of the year's premium, and is paid to your account.",
    all: [
      "Walk 9,000 steps on 200 days of a policy year, and your plan pays you a bonus.",
      "You have to be insured by the plan on the last day of that year. Steps that were typed in by hand don't count.",
    ],
    year: [
      "It begins on the day on which your policy began, and ends a year later. The date is on your policy.",
      "Who joins in the middle of it has until its end to reach 200 days.",
    ],
  },
  zh: {
    trellan: "Trellan 計劃的獎賞為該年度保費的10%，並於下一年度的保費中扣減。",
    corvel: "Corvel 計劃的獎賞為該年度保費的15%，並會存入您的戶口。",
    all: [
      "於保單年度內有200日達到9,000步，您的計劃將送上獎賞。",
      "您必須於該年度最後一日仍受計劃保障。手動輸入的步數不予計算。",
    ],
    year: ["由保單生效日起計，為期一年。生效日期載於您的保單。", "如於年度中途參加，須於該年度完結前累積200日達標。"],
  },
};

const paragraphs = (list: readonly string[]) => list.map((text) => html`<p>${text}</p>`);

/** `plans`: "trellan", "corvel", "both", or nothing. */
export function rulesPage(language: Language, plans: string) {
  const t = texts[language];
  const own = (["trellan", "corvel"] as const).filter((plan) => plans === plan || plans === "both");
  const content = html`
    ${hero("stepBonus")}
    <h1>${t.rules}</h1>
    ${paragraphs([...rules[language].all, ...own.map((plan) => rules[language][plan])])}
    <a class="button plain" href="/api/generic/documents/${language}/step-bonus.pdf">${t.leaflet}</a>
    ${callButton(language, phones.service, "plain")}
    ${button("vimo-vhis/rules-clicked", t.start, { look: "" })}`;
  return insurerPage(language, t.rules, content, script);
}

export function policyYearPage(language: Language) {
  const { year } = texts[language];
  return insurerPage(language, year, html`<h1>${year}</h1>${paragraphs(rules[language].year)}`);
}
