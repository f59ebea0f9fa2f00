// Where services of the insurer's partners begin. Each greets the customer if it has learnt who comes, and lists what
// else it was told.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import type { Customer } from "../data/customers";
import { insurerPage, type Language } from "./insurerPage";

const partners = new Map<string, Texts>([
  ["vava", { en: "Video clinic", zh: "視像診所" }],
  ["clinic", { en: "Book a visit", zh: "預約診症" }],
  ["steps", { en: "Join the step bonus", zh: "參加步數獎賞計劃" }],
  ["fertility", { en: "Harbour Fertility Centre", zh: "海港生育中心" }],
  ["sleep", { en: "Sleep coach", zh: "睡眠教練" }],
  ["clear-view", { en: "Clear View", zh: "清晰視野" }],
  ["stress-care", { en: "Stress Care", zh: "減壓加油站" }],
  ["mind-course", { en: "Mind Course", zh: "心靈課程" }],
  ["quiet-minutes", { en: "Five Quiet Minutes", zh: "五分鐘靜心" }],
  ["mood-workout", { en: "Mood Workout", zh: "心情健身室" }],
  ["theratalk", { en: "Your counsellor", zh: "您的輔導員" }],
  ["mixcare", { en: "Health programme", zh: "健康計劃" }],
  ["app-store", { en: "Get the app", zh: "下載應用程式" }],
  ["draw", { en: "Lucky draw", zh: "幸運大抽獎" }],
]);

const texts = {
  en: {
    hello: "Hello",
    known: "JOV has told us who you are, so there is nothing to log in to.",
    unknown: "You're now with our partner. We weren't told who you are, so have a look around as a guest.",
    told: "What we were told",
  },
  zh: {
    hello: "您好",
    known: "JOV 恆曜已告知我們您的身份，您無須再次登入。",
    unknown: "您現正使用合作夥伴的服務。我們未能確認您的身份，歡迎以訪客身份瀏覽。",
    told: "我們收到的資料",
  },
};

const labels: Record<string, Texts> = {
  doctor: { en: "Doctor", zh: "醫生" },
  clinic: { en: "Clinic", zh: "診所" },
  policyId: { en: "Policy", zh: "保單" },
  "policyDetails[policyNumber]": { en: "Policy", zh: "保單" },
  "policyDetails[certNumber]": { en: "Certificate", zh: "證書編號" },
  "policyDetails[dependentNumber]": { en: "Dependant", zh: "家屬編號" },
  redirectPath: { en: "Page", zh: "頁面" },
  from: { en: "Sent by", zh: "來源" },
  action: { en: "To do", zh: "事項" },
  env: { en: "System", zh: "系統" },
};

export interface Visit {
  customer?: Customer;
  told: Readonly<Record<string, string>>;
}

/** Nothing for a partner that there isn't. */
export function partnerPage(language: Language, id: string, { customer, told }: Visit) {
  const title = partners.get(id)?.[language];
  if (!title) return undefined;
  const t = texts[language];
  const rows = Object.entries(labels).flatMap(([key, label]) => (told[key] ? [[label[language], told[key]]] : []));
  const content = html`
    <h1>${title}</h1>
    ${customer ? html`<h2>${t.hello}, ${customer.profile.englishName ?? customer.loginId}</h2>` : ""}
    <p>${customer ? t.known : t.unknown}</p>
    ${
      rows.length > 0
        ? html`<div class="card"><h2 style="margin-top: 0">${t.told}</h2>
          ${rows.map(([label, value]) => html`<p><b>${label}</b> ${value}</p>`)}</div>`
        : ""
    }`;
  return insurerPage(language, title, content);
}
