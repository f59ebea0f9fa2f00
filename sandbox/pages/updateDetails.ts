// The part of a policy's page that leads to the customer's details, and hears of it when he has changed them.
import { html } from "hono/html";
import { appBridge, followLinks } from "./appBridge";
import type { Language } from "./insurerPage";

/**
 * Provides a button to the customer's details, and a notice that stays hidden until the app
 * reports a change. The server puts the notice's texts as JSON into its `data-news` attribute, and
 * the script reads them there, so one script serves both languages. A page needs the script as
 * well as one of the two buttons.
 */
const texts = {
  en: {
    update: "Update my details",
    change: "Change contact details",
    news: {
      start: "We'll use your new ",
      email: "e-mail address",
      mobile: "mobile number",
      address: "address",
      end: " for this policy.",
    },
  },
  zh: {
    update: "更新我的資料",
    change: "更改聯絡資料",
    news: { start: "我們會以您的新", email: "電郵地址", mobile: "手提電話號碼", address: "地址", end: "處理此保單。" },
  },
};

/** What the customer has just changed shows here. */
const newsOf = (language: Language) =>
  html`<div class="card said" id="news" role="status" data-news="${JSON.stringify(texts[language].news)}" hidden><p></p></div>`;

/**
 * Encodes both values, so a policy number such as "A/1" arrives as "policy_number=A%2F1".
 */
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

/**
 * The message names the changes with hyphens between them, and the names must be keys of `news`.
 * "email-mobile" becomes "We'll use your new e-mail address and mobile number for this policy." A
 * later message replaces the sentence. The page's `lang` decides how the names are joined.
 */
export const updateDetailsScript = `
  ${appBridge}
  ${followLinks}

  onMessage(({ action, payload }) => {
    const news = document.querySelector("#news");
    if (!news || action !== "VIMO_WEBVIEW_POST_MSG" || payload?.type !== "UPDATE_CIC_SUCCESS" || !payload.payload) return;
    const { start, end, ...names } = JSON.parse(news.dataset.news);
    const changed = payload.payload.split("-").map((name) => names[name]);
    news.firstElementChild.textContent = start + new Intl.ListFormat(document.documentElement.lang).format(changed) + end;
    news.hidden = false;
  });
`;
