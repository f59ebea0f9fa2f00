// Where customers change what the insurer knows of them, behind the app's My Profile tab.
import { html } from "hono/html";
import type { Texts } from "../data/configuration";
import { appBridge } from "./appBridge";
import { insurerPage, type Language } from "./insurerPage";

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

/** Nothing for a page that there isn't, or that only says something. */
export function customerProfilePage(language: Language, id: string, query: Record<string, string>) {
  if (id === "changecontact" || id === "renewalupdate") return detailsPage(language, id, query);
  return id === "resetlogin" ? passwordPage(language) : undefined;
}
