// Where customers change what the insurer knows of them, behind the app's My Profile tab.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import { appBridge } from "./appBridge";
import { hotline, insurerPage, type Language } from "./insurerPage";

const texts = {
  en: {
    policy: "Policy",
    note: "Note",
    email: "New e-mail address",
    mobile: "New mobile number",
    save: "Save",
    nothing: "Enter what you would like to change.",
    password: "New password",
    changed: "Your password has been changed. Please log in with it from now on.",
    ask: "Log in again",
    leave: "Log out now",
  },
  zh: {
    policy: "保單",
    note: "備註",
    email: "新電郵地址",
    mobile: "新手提電話號碼",
    save: "儲存",
    nothing: "請輸入您想更改的資料。",
    password: "新密碼",
    changed: "您的密碼已更改，請使用新密碼登入。",
    ask: "重新登入",
    leave: "立即登出",
  },
};

const detailsTitles = {
  changecontact: { en: "Your contact details", zh: "您的聯絡資料" },
  renewalupdate: { en: "Update my details", zh: "更新我的資料" },
} satisfies Record<string, Texts>;

const details = `
  ${appBridge}
  const form = document.querySelector("form");
  form.addEventListener("submit", (event) => {
    event.preventDefault();
    const changed = ["email", "mobile"].filter((name) => form.elements[name].value.trim());
    document.querySelector(".error").hidden = changed.length > 0;
    if (changed.length > 0) goTo("vimo-customer-profile/renew-success-callback?changeContactType=" + changed.join("-"));
  });
`;

/** `about` is what the app's link said. */
function detailsPage(language: Language, id: keyof typeof detailsTitles, about: Record<string, string>) {
  const t = texts[language];
  const title = detailsTitles[id][language];
  const line = (label: string, value: string | undefined) => value && html`<p>${label}<br><b>${value}</b></p>`;
  const content = html`
    <h1>${title}</h1>
    ${about.policy_number && html`<div class="card">${line(t.policy, about.policy_number)}${line(t.note, about.info)}</div>`}
    <form novalidate>
      <label for="email">${t.email}</label><input id="email" name="email" type="email" autocomplete="email">
      <label for="mobile">${t.mobile}</label><input id="mobile" name="mobile" type="tel" autocomplete="tel">
      <p class="error" role="alert" hidden>${t.nothing}</p>
      <button>${t.save}</button>
    </form>`;
  return insurerPage(language, title, content, details);
}

const passwordTitle = { en: "Change your password", zh: "更改密碼" };

const password = `
  ${appBridge}
  const form = document.querySelector("form");
  form.addEventListener("submit", (event) => {
    event.preventDefault();
    goTo("vimo-customer-profile/update-force-logout-flag?isForceLogout=true");
    form.hidden = true;
    document.querySelector("#changed").hidden = false;
  });
  for (const button of document.querySelectorAll("#changed button"))
    button.addEventListener("click", () => goTo("vimo-customer-profile/check-force-logout" + button.value));
`;

function passwordPage(language: Language) {
  const t = texts[language];
  const title = passwordTitle[language];
  const content = html`
    <h1>${title}</h1>
    <form>
      <label for="password">${t.password}</label>
      <input id="password" type="password" autocomplete="new-password" minlength="8" required>
      <button>${t.save}</button>
    </form>
    <div id="changed" hidden>
      <p>${t.changed}</p>
      <button type="button" value="">${t.ask}</button>
      <button type="button" class="plain" value="?isNoAlert=true">${t.leave}</button>
    </div>`;
  return insurerPage(language, title, content, password);
}

interface Page {
  title: Texts;
  text: Texts;
  points?: Record<Language, readonly string[]>;
  /** Where to write. Without it, the page gives the hotline. */
  address?: string;
}

const plainPages = {
  "delete-account": {
    title: { en: "Delete your account", zh: "刪除帳戶" },
    text: {
      en: "Call us, and we delete your account within seven days.",
      zh: "請致電我們，您的帳戶會於七日內刪除。",
    },
    points: {
      en: ["Your policies stay in force.", "We keep writing to you by post.", "You can register again at any time."],
      zh: ["您的保單仍然有效。", "我們會繼續以郵寄方式與您聯絡。", "您可隨時重新註冊。"],
    },
  },
  "insured-access": {
    title: { en: "Access for insured persons", zh: "受保人查閱權限" },
    text: {
      en: "The people whom your policies insure can see their own cover in the app. You decide for whom.",
      zh: "您保單的受保人可於應用程式查閱其保障，並由您決定誰可查閱。",
    },
    points: {
      en: [
        "They see what is covered, and how to claim.",
        "Premiums and your other policies stay private.",
        "Call us to give access, or to end it.",
      ],
      zh: ["受保人可查閱保障範圍及索償方法。", "保費及您的其他保單會保密。", "如欲授權或取消權限，請致電我們。"],
    },
  },
  scams: {
    title: { en: "Anti-Scam Tips", zh: "防詐騙貼士" },
    text: {
      en: "We never ask for your password or your PIN, by phone, message or e-mail.",
      zh: "我們絕不會透過電話、短訊或電郵索取您的密碼或編碼。",
    },
    points: {
      en: [
        "Hang up when a caller asks for them, even if he knows your name and your policy.",
        "Open our pages in this app, not from a link in a message.",
        "Call us before you pay somebody who says he is from JOV.",
      ],
      zh: [
        "如來電者索取密碼，即使知道您的姓名及保單，亦請立即掛線。",
        "請於本應用程式開啟我們的網頁，切勿點擊訊息內的連結。",
        "如有人自稱JOV職員要求付款，請先致電我們核實。",
      ],
    },
  },
  preferences: {
    title: { en: "Communication preferences", zh: "通訊偏好" },
    text: {
      en: "This is how we reach you. Call us to change it.",
      zh: "您現時的通訊方式如下，可致電我們更改。",
    },
    points: {
      en: ["Policy documents: by e-mail", "Reminders: on this phone", "Offers: by e-mail, once a month"],
      zh: ["保單文件：電郵", "提示：本手機的通知", "優惠：每月一次電郵"],
    },
  },
  news: {
    title: { en: "News by e-mail", zh: "訂閱電郵資訊" },
    text: {
      en: "Our letter comes on the first Monday of the month. Write to us, and you get the next one.",
      zh: "我們逢每月首個星期一發出電郵。電郵至以下地址登記，即可收到下一期。",
    },
    points: {
      en: ["Health tips from our doctors", "Offers for members", "Dates of our webinars"],
      zh: ["醫生健康貼士", "會員優惠", "網上講座日期"],
    },
    address: "news@jov.example",
  },
  feedback: {
    title: { en: "Tell us what you think", zh: "提供意見" },
    text: {
      en: "What do you like about this app, and what do you miss? We read every letter.",
      zh: "您喜歡本應用程式的甚麼功能？又有甚麼需要改善？我們會細閱每項意見。",
    },
    address: "app@jov.example",
  },
} satisfies Record<string, Page>;

function plainPage(language: Language, { title, text, points, address }: Page) {
  const list = points && html`<ul>${points[language].map((point) => html`<li>${point}</li>`)}</ul>`;
  const contact = address ? html`<a class="button" href="mailto:${address}">${address}</a>` : hotline;
  const content = html`<h1>${title[language]}</h1><p>${text[language]}</p>${list}${contact}`;
  return insurerPage(language, title[language], content);
}

/** Nothing for a page that there isn't. */
export function customerProfilePage(language: Language, id: string, query: Record<string, string>) {
  if (id === "changecontact" || id === "renewalupdate") return detailsPage(language, id, query);
  if (id === "resetlogin") return passwordPage(language);
  return Object.hasOwn(plainPages, id) ? plainPage(language, plainPages[id as keyof typeof plainPages]) : undefined;
}
