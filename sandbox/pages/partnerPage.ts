// Where services of the insurer's partners begin. Each greets the customer if it has learnt who comes, and lists what
// else it knows of him.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import type { Customer } from "../data/customers";
import { partnerSites } from "../data/partnerSites";
import { hero, insurerPage, type Language } from "./insurerPage";

const texts = {
  en: {
    hello: "Hello, ",
    known: "JOV has told us who you are, so there is nothing to log in to.",
    unknown: "You're looking around as a guest.",
    told: "Your details",
  },
  zh: {
    hello: "您好，",
    known: "JOV恆曜已確認您的身份，無須再次登入。",
    unknown: "您正以訪客身份瀏覽。",
    told: "您的資料",
  },
};

const labels: Record<string, Texts> = {
  doctor: { en: "Doctor", zh: "醫生" },
  clinic: { en: "Clinic", zh: "診所" },
  policyId: { en: "Policy", zh: "保單" },
  "policyDetails[policyNumber]": { en: "Policy", zh: "保單" },
  "policyDetails[certNumber]": { en: "Certificate", zh: "保險證號碼" },
  "policyDetails[dependentNumber]": { en: "Dependant", zh: "家屬編號" },
  redirectPath: { en: "Page", zh: "頁面" },
  action: { en: "To do", zh: "事項" },
};

export interface Visit {
  customer?: Customer;
  told: Readonly<Record<string, string>>;
}

/** Nothing for a partner that there isn't. */
export function partnerPage(language: Language, id: string, { customer, told }: Visit) {
  const partner = partnerSites.get(id);
  if (!partner) return undefined;
  const title = partner.title[language];
  const t = texts[language];
  const rows = Object.entries(labels).flatMap(([key, label]) => (told[key] ? [[label[language], told[key]]] : []));
  const content = html`
    ${hero(partner.story)}
    <h1>${title}</h1>
    <p>${partner.text[language]}</p>
    <ul>${partner.points.map((point) => html`<li>${point[language]}</li>`)}</ul>
    ${customer ? html`<h2>${t.hello}${customer.profile.englishName ?? customer.loginId}</h2>` : ""}
    <p>${customer ? t.known : t.unknown}</p>
    ${
      rows.length > 0
        ? html`<div class="card"><h2 style="margin-top: 0">${t.told}</h2>
          ${rows.map(([label, value]) => html`<p><b>${label}</b> ${value}</p>`)}</div>`
        : ""
    }`;
  return insurerPage(language, title, content);
}
