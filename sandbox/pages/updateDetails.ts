// The part of a policy's page that leads to the customer's details, and hears of it when he has changed them.
import { html } from "hono/html";
import { appBridge, followLinks } from "./appBridge";
import type { Language } from "./insurerPage";

const texts = {
  en: {
    update: "Update my details",
    change: "Change contact details",
    email: "We'll write to your new e-mail address about this policy.",
    mobile: "We'll call your new mobile number about this policy.",
    "email-mobile": "We'll use your new e-mail address and mobile number for this policy.",
  },
  zh: {
    update: "更新我的資料",
    change: "更改聯絡資料",
    email: "我們會以新電郵地址聯絡您處理此保單。",
    mobile: "我們會以新手提電話號碼聯絡您處理此保單。",
    "email-mobile": "我們會以新電郵地址及手提電話號碼聯絡您處理此保單。",
  },
};

/** What the customer has just changed shows here. */
const newsOf = (language: Language) => {
  const { update: _update, change: _change, ...news } = texts[language];
  return html`<div class="card said" id="news" role="status" data-news="${JSON.stringify(news)}" hidden><p></p></div>`;
};

const about = (policyNumber: string, info: string) => new URLSearchParams({ policy_number: policyNumber, info });

/** Before a policy goes on. */
export const updateDetails = (language: Language, policyNumber: string, info: string) => html`
  ${newsOf(language)}
  <button type="button" class="plain" data-link="vimo-customer-profile/renewalupdate?${about(policyNumber, info)}">
    ${texts[language].update}
  </button>`;

/** At any time, behind the PIN. */
export const changeDetails = (language: Language, policyNumber: string, info: string) => html`
  ${newsOf(language)}
  <button type="button" class="plain" data-link="vimo-customer-profile/profile-auth?url=policy-contact&${about(policyNumber, info)}">
    ${texts[language].change}
  </button>`;

export const updateDetailsScript = `
  ${appBridge}
  ${followLinks}

  onMessage(({ action, payload }) => {
    const news = document.querySelector("#news");
    if (!news || action !== "VIMO_WEBVIEW_POST_MSG" || payload?.type !== "UPDATE_CIC_SUCCESS") return;
    news.firstElementChild.textContent = JSON.parse(news.dataset.news)[payload.payload] ?? "";
    news.hidden = false;
  });
`;
