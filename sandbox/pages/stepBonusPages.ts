// The web pages of the step bonus. They also show the data from their links, so that testers can check it.
import { html, raw } from "hono/html";
import { phones } from "../data/phones";
import type { Policy } from "../data/policy";
import { lastYear, shownDay } from "../days";
import { appBridge } from "./appBridge";
import { callButton, hero, insurerPage, type Language } from "./pageLayout";

const texts = {
  en: {
    bonus: "Your step bonus",
    name: "Step bonus",
    signedOut: "Please open this page from the app.",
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
    days: (count: number) => `${count} of 200 days`,
    daysOf: (year: string) => `Policy year ${year}: 143 of 200 days`,
    later: (year: string) => `You joined after the policy year ${year}.`,
    since: "Member since",
    policy: "Policy number",
    company: "Company",
    share: (percent: string) => `${percent} of the year's premium`,
    unknown: "We don't know this policy of yours.",
    start: "Get started",
    leaflet: "Read all the rules",
    year: "What is a policy year?",
  },
  zh: {
    bonus: "您的步數獎賞",
    name: "步數獎賞",
    signedOut: "請從應用程式開啟此頁面。",
    none: "您的計劃並未參與步數獎賞，但您仍可查看步數。",
    joined: "已參加",
    open: "尚未參加",
    join: "以此保單參加",
    membership: "會籍",
    summary: "本年度",
    lastYear: "上年度",
    choose: "所有保單",
    rules: "了解步數獎賞",
    save: "可節省的保費",
    support: "聯絡我們",
    days: (count: number) => `200日中已達標${count}日`,
    daysOf: (year: string) => `${year}保單年度：200日中已達標143日`,
    later: (year: string) => `您於${year}保單年度之後才參加。`,
    since: "參加日期",
    policy: "保單號碼",
    company: "公司",
    share: (percent: string) => `該年度保費的${percent}`,
    unknown: "找不到您的這份保單。",
    start: "立即開始",
    leaflet: "閱讀所有規則",
    year: "甚麼是保單年度？",
  },
};

/** Returns a button that opens a link of the app. */
function button(path: string, text: string, { look = "plain", ...query }: Record<string, string> = {}) {
  const values = String(new URLSearchParams(query));
  return html`<button type="button" class="${look}" data-link="${path}${values && `?${values}`}">${text}</button>`;
}

const script = `${appBridge}
  for (const button of document.querySelectorAll("[data-link]"))
    button.addEventListener("click", () => goTo(button.dataset.link));`;

/** Reloads the list after the customer has joined on the app's own screens, which cover this page. */
const reloadAfterJoining = `
  onMessage(({ payload }) => payload?.type === "UPDATE_CONSENT_SUCCESS" && location.reload());`;

const style = `
  .card .links { margin-top: 0; text-align: left }
  .links button { display: inline-block; width: auto; margin: 0; padding: 11px 16px 11px 0; border: 0 }
`;

export interface BonusPolicy {
  policy: Policy;
  /** When the customer joined with this policy, in ms. */
  joined: number | undefined;
  /** The number of days on which the customer has reached the goal since they joined. */
  days: number;
}

const planOf = ({ corvelPolicyFlag }: Policy) => (corvelPolicyFlag === "Y" ? "CORVEL" : "TRELLAN");

function policyCard(language: Language, { policy, joined }: BonusPolicy) {
  const t = texts[language];
  const { policyNumber, entityCode, policyName } = policy;
  const query = { policyNumber, entityCode };
  const membershipYear = String(lastYear());
  const buttons = joined
    ? html`<p class="links">
        ${button("vimo-vhis/membership", t.membership, query)}
        ${button(`vimo-vhis/summary-${planOf(policy)}`, t.summary, query)}
        ${button("vimo-vhis-membership/summary", t.lastYear, { ...query, membershipYear })}
      </p>`
    : button("aktivo-onboarding/jov-goal", t.join, { policyNumber });
  return html`<section class="card">
    <h2 style="margin-top: 0">${policyName[language]}</h2>
    <p>${policyNumber}<br>${joined ? t.joined : t.open}</p>
    ${buttons}
  </section>`;
}

/** `policies` is undefined if the page was opened without a customer's token. */
export function dashboardPage(language: Language, policies: readonly BonusPolicy[] | undefined) {
  const t = texts[language];
  if (!policies) return insurerPage(language, t.bonus, html`<h1>${t.bonus}</h1><p>${t.signedOut}</p>`);
  const content = html`
    <style>${raw(style)}</style>
    <h1>${t.bonus}</h1>
    ${policies.length > 0 ? policies.map((policy) => policyCard(language, policy)) : html`<p>${t.none}</p>`}
    ${policies.length > 1 ? button("vimo-vhis/multiple-policies", t.choose) : ""}
    ${button("vimo-vhis/rules", t.rules)}
    ${button("vimo-common", t.save, { disclaimer: "vhis" })}
    ${button("vimo-vhis/vhis-support", t.support)}`;
  return insurerPage(language, t.bonus, content, script + reloadAfterJoining);
}

interface PolicyQuery {
  policy?: string;
  entity?: string;
  year?: string;
}

const companies: Record<string, Record<Language, string>> = {
  LHK: { en: "JOV Life, Hong Kong", zh: "JOV 人壽（香港）" },
  LMA: { en: "JOV Life, Macau", zh: "JOV 人壽（澳門）" },
};

function daysText(t: (typeof texts)[Language], { joined, days }: BonusPolicy, year: string | undefined): string {
  if (!year) return t.days(days);
  const wasMember = joined !== undefined && new Date(joined).getFullYear() <= Number(year);
  return wasMember ? t.daysOf(year) : t.later(year);
}

/** Shows the membership of one policy, or its bonus in one year. */
export function bonusPolicyPage(
  language: Language,
  { kind, query, own }: { kind: "membership" | "summary"; query: PolicyQuery; own: BonusPolicy | undefined },
) {
  const t = texts[language];
  const { policy = "", entity = "", year } = query;
  const content = html`
    <h1>${year ? t.lastYear : t[kind]}</h1>
    <p>${own ? daysText(t, own, year) : t.unknown}</p>
    <div class="card" ${policy ? "" : "hidden"}>
      <p>${t.policy}<br><b>${policy}</b></p>
      ${own?.joined && kind === "membership" && html`<p>${t.since}<br><b>${shownDay(own.joined, language)}</b></p>`}
      <p>${t.company}<br><b>${companies[entity]?.[language] ?? entity}</b></p>
      ${own && html`<p>${t.name}<br><b>${t.share(planOf(own.policy) === "CORVEL" ? "15%" : "10%")}</b></p>`}
    </div>`;
  return insurerPage(language, t[kind], content);
}

const rules = {
  en: {
    all: [
      "Walk 9,000 steps on 200 days of a policy year, and your plan pays you a bonus.",
      "You have to be insured by the plan on the last day of that year. Steps that were typed in by hand don't count.",
    ],
    /** The paragraph about the bonus. The key says which plans the customer has. */
    bonus: new Map([
      ["trellan", "With your plan, the bonus is 10% of the year's premium, and lowers the next one."],
      ["corvel", "With your plan, the bonus is 15% of the year's premium, and is paid to your account."],
      [
        "both",
        "The bonus is 10% or 15% of the year's premium, as your policy says. 10% comes off your next premium, and 15% is paid to your account.",
      ],
    ]),
    others: "The bonus comes with Step Ahead plans.",
    year: [
      "It begins on the day on which your policy began, and ends a year later. The date is on your policy.",
      "Who joins in the middle of it has until its end to reach 200 days.",
    ],
  },
  zh: {
    all: [
      "於保單年度內有200日達到9,000步，您的計劃將送上獎賞。",
      "您必須於該年度最後一日仍受計劃保障。手動輸入的步數不予計算。",
    ],
    bonus: new Map([
      ["trellan", "您的計劃可獲該年度保費的10%作獎賞，並於下一年度的保費中扣減。"],
      ["corvel", "您的計劃可獲該年度保費的15%作獎賞，並會存入您的戶口。"],
      ["both", "獎賞為該年度保費的10%或15%，以保單為準。10%的獎賞於下一年度的保費中扣減，15%的獎賞則存入您的戶口。"],
    ]),
    others: "步數獎賞適用於「步步安康」計劃。",
    year: ["由保單生效日起計，為期一年。生效日期載於您的保單。", "如於年度中途參加，須於該年度完結前累積200日達標。"],
  },
};

const paragraphs = (list: readonly string[]) => list.map((text) => html`<p>${text}</p>`);

/** `plans` is "trellan", "corvel", "both", or "" for customers without such a plan. */
export function rulesPage(language: Language, plans: string) {
  const t = texts[language];
  const { all, bonus, others } = rules[language];
  const content = html`
    ${hero("stepBonus")}
    <h1>${t.rules}</h1>
    ${paragraphs([...all, bonus.get(plans) ?? others])}
    <a class="button plain" href="/api/generic/documents/${language}/step-bonus.pdf">${t.leaflet}</a>
    ${callButton(language, phones.service, "plain")}
    ${button("vimo-vhis/rules-clicked", t.start, { look: "" })}`;
  return insurerPage(language, t.rules, content, script);
}

export function policyYearPage(language: Language) {
  const { year } = texts[language];
  return insurerPage(language, year, html`<h1>${year}</h1>${paragraphs(rules[language].year)}`);
}
