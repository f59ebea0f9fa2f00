// The first pages of the partners' sites. They greet the customer if the app has identified them, and list the other
// data that the app has sent.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import { partnerSites } from "../data/partnerSites";
import { hero, insurerPage, type Language } from "./pageLayout";
import { pageParts, sitePageScript, type Visit } from "./sitePage";

const texts = {
  en: {
    hello: "Hello, ",
    known: "JOV has told us who you are, so there is nothing to log in to.",
    sentData: "Your details",
  },
  zh: { hello: "您好，", known: "JOV恆曜已確認您的身份，無須再次登入。", sentData: "您的資料" },
};

const labels: Record<string, Texts> = {
  doctor: { en: "Doctor", zh: "醫生" },
  clinic: { en: "Clinic", zh: "診所" },
  policyId: { en: "Policy", zh: "保單" },
  "policyDetails[policyNumber]": { en: "Policy number begins with", zh: "保單號碼首六位" },
  "policyDetails[certNumber]": { en: "Certificate", zh: "保險證號碼" },
  "policyDetails[dependentNumber]": { en: "Dependant", zh: "家屬編號" },
  action: { en: "To do", zh: "事項" },
};

/** Reads the doctor and the clinic from the address of the video clinic's page. */
const fromPath = ({ redirectPath = "" }: Readonly<Record<string, string>>) =>
  Object.fromEntries(new URLSearchParams(redirectPath.split("?")[1]));

interface PartnerVisit extends Visit {
  sentData: Readonly<Record<string, string>>;
}

/** Returns undefined if there is no such partner. */
export function partnerPage(language: Language, id: string, { sentData, ...visit }: PartnerVisit) {
  const partner = partnerSites.get(id);
  if (!partner) return undefined;
  const { customer } = visit;
  const title = partner.title[language];
  const t = texts[language];
  const data = { ...fromPath(sentData), ...sentData };
  const rows = Object.entries(labels).flatMap(([key, label]) => (data[key] ? [[label[language], data[key]]] : []));
  const content = html`
    ${partner.illustration ? hero(partner.illustration) : ""}
    <h1>${title}</h1>
    ${customer ? html`<p><b>${t.hello}${customer.profile.englishName ?? customer.loginId}</b><br>${t.known}</p>` : ""}
    ${
      rows.length > 0
        ? html`<div class="card"><h2>${t.sentData}</h2>${rows.map(([label, value]) => html`<p><b>${label}</b> ${value}</p>`)}</div>`
        : ""
    }
    ${pageParts(language, partner, visit)}`;
  return insurerPage(language, title, content, sitePageScript);
}
