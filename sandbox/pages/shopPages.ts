// Pages that banners open on the insurer's site: the questions before an offer, the sales page, and the top-up page.
import { html } from "hono/html";
import { planFor } from "../data/plansForSale";
import { shownDay } from "../days";
import { pageTitleScript } from "./appBridge";
import { pageForm, pageFormScript } from "./pageForm";
import { insurerPage, type Language } from "./pageLayout";
import type { Visit } from "./sitePage";

type Query = Readonly<Record<string, string | undefined>>;

const texts = {
  en: {
    questions: "A few questions first",
    why: "Your premium depends on your age and your habits.",
    dob: "Date of birth",
    gender: "Gender",
    F: "Female",
    M: "Male",
    smoking: "Do you smoke?",
    Y: "Yes",
    N: "No",
    next: "See my offer",
    offer: "Your offer",
    plan: "Plan",
    code: "Promotion code",
    colon: ": ",
    price: "Price",
    buy: "You can cancel within 21 days and get all of it back.",
    submit: "Buy for",
    topUp: "Add to your cover",
    policy: "Group policy",
    member: "Member",
    known: "We know your details already. You only choose the new limit.",
  },
  zh: {
    questions: "請先回答幾條問題",
    why: "保費按您的年齡及生活習慣而定。",
    dob: "出生日期",
    gender: "性別",
    F: "女",
    M: "男",
    smoking: "您是否吸煙？",
    Y: "是",
    N: "否",
    next: "查看我的報價",
    offer: "您的報價",
    plan: "計劃",
    code: "推廣代碼",
    colon: "：",
    price: "保費",
    buy: "您可於21天內取消並獲全數退款。",
    submit: "立即投保：",
    topUp: "提升保障",
    policy: "團體保單",
    member: "會員",
    known: "我們已有您的資料，您只需選擇新的保障額。",
  },
};

/**
 * Sends the answers in two steps, as the real page does. The app waits for the second address, which has "habbit".
 * Don't correct the spelling: the app reads this name.
 */
const answer = `
  const form = document.querySelector("form");
  const go = (answers) => location.assign("?" + new URLSearchParams(answers));
  const { dob, gender, smoking } = Object.fromEntries(new URLSearchParams(location.search));
  if (smoking) go({ dob, gender, habbit: smoking });
  form.addEventListener("submit", (event) => {
    event.preventDefault();
    go(new FormData(form));
  });
`;

const choice = (name: string, value: string, label: string) =>
  html`<label class="choice"><input type="radio" name="${name}" value="${value}" required>${label}</label>`;

export function questionsPage(language: Language) {
  const t = texts[language];
  const content = html`
    <h1>${t.questions}</h1>
    <p>${t.why}</p>
    <form>
      <label for="dob">${t.dob}</label>
      <input id="dob" name="dob" type="date" required>
      <h2>${t.gender}</h2>${choice("gender", "F", t.F)}${choice("gender", "M", t.M)}
      <h2>${t.smoking}</h2>${choice("smoking", "Y", t.Y)}${choice("smoking", "N", t.N)}
      <button type="submit">${t.next}</button>
    </form>`;
  return insurerPage(language, t.questions, content, pageTitleScript + answer);
}

const row = (label: string, value: string) => html`<p><strong>${label}</strong><br>${value}</p>`;

export function salesPage(language: Language, planId: string, query: Query, visit: Visit) {
  const t = texts[language];
  const plan = planFor(planId, query);
  if (!plan) return undefined;
  const { promote = "", dob, gender, habit } = query;
  const promotion = plan.codes.get(promote);
  const { price, firstPayment } = promotion ?? plan;
  const send = { en: `${texts.en.submit} ${firstPayment.en}`, zh: `${texts.zh.submit}${firstPayment.zh}` };
  const content = html`
    <h1>${t.offer}</h1>
    <div class="card">
      ${row(t.plan, plan.name[language])}
      ${row(t.price, price[language])}
      ${promotion && row(t.code, `${promote}${t.colon}${promotion.discount[language]}`)}
      ${dob && row(t.dob, shownDay(dob, language))}
      ${gender && row(t.gender, gender === "F" ? t.F : t.M)}
      ${habit && row(t.smoking, habit === "Y" ? t.Y : t.N)}
    </div>
    <p>${t.buy}</p>
    ${pageForm(language, { name: promotion?.form ?? "purchase", send, ...visit })}`;
  return insurerPage(language, t.offer, content, pageTitleScript + pageFormScript);
}

export function topUpPage(language: Language, query: Query, visit: Visit) {
  const t = texts[language];
  const member = [query.certificate_number, query.dependentNo].filter(Boolean).join("-");
  const content = html`
    <h1>${t.topUp}</h1>
    <p>${t.known}</p>
    <div class="card">${row(t.policy, query.policy_number ?? "")}${row(t.member, member)}</div>
    ${pageForm(language, { name: "top-up", ...visit })}`;
  return insurerPage(language, t.topUp, content, pageFormScript);
}
