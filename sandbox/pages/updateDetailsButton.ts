// The part of a policy's page that opens the customer's contact details, and then shows what has changed.
import { html } from "hono/html";
import { appBridge, followLinksScript } from "./appBridge";
import type { Language } from "./pageLayout";

const texts = {
  en: {
    update: "Update my details",
    change: "Change contact details",
    changes: {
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
    changes: {
      start: "我們會以您的新",
      email: "電郵地址",
      mobile: "手提電話號碼",
      address: "地址",
      end: "處理此保單。",
    },
  },
};

/** Stays hidden until the customer has changed their details. */
const changeNotice = (language: Language) =>
  html`<div class="card said" id="changes" role="status" data-texts="${JSON.stringify(texts[language].changes)}" hidden><p></p></div>`;

const about = (policyNumber: string, info: string) => new URLSearchParams({ policy_number: policyNumber, info });

/** Returns the button for customers who renew a policy. It opens the contact details without the PIN. */
export const updateDetailsButton = (language: Language, policyNumber: string, info: string) => html`
  ${changeNotice(language)}
  <button type="button" class="plain" data-link="vimo-customer-profile/renewalupdate?${about(policyNumber, info)}">
    ${texts[language].update}
  </button>`;

/** Returns the button for changes at any time. It asks for the PIN before it opens the contact details. */
export const changeDetailsButton = (language: Language, policyNumber: string, info: string) => html`
  ${changeNotice(language)}
  <button type="button" class="plain" data-link="vimo-customer-profile/profile-auth?url=policy-contact&${about(policyNumber, info)}">
    ${texts[language].change}
  </button>`;

export const updateDetailsScript = `
  ${appBridge}
  ${followLinksScript}

  onMessage(({ action, payload }) => {
    const notice = document.querySelector("#changes");
    if (!notice || action !== "VIMO_WEBVIEW_POST_MSG" || payload?.type !== "UPDATE_CIC_SUCCESS" || !payload.payload) return;
    const { start, end, ...names } = JSON.parse(notice.dataset.texts);
    const changed = payload.payload.split("-").map((name) => names[name]);
    notice.firstElementChild.textContent = start + new Intl.ListFormat(document.documentElement.lang).format(changed) + end;
    notice.hidden = false;
  });
`;
