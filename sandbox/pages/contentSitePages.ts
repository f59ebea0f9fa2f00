// Pages of the content site that exchange messages with the app.
import { html } from "hono/html";
import type { Customer } from "../data/customers";
import { appBridge, pageTitleScript } from "./appBridge";
import { sendOnceScript } from "./pageForm";
import { hero, insurerPage, type Language, topBarSpace } from "./pageLayout";

// ---- the bar above a page ----

const barTexts = {
  en: {
    title: "Which header do you like?",
    text: "The next version of this app gets a new one. Try them all.",
    known: "You are logged in as",
    unknown: "You aren't logged in.",
    looks: "Looks",
    normal: "Blue",
    drawBehind: "Over the page",
    hidden: "None",
    white: "White",
    parts: "Parts",
    caption: "Your choice",
    withCaption: "With a title",
    withoutCaption: "Without a title",
    withBack: "With a back button",
    withoutBack: "Without a back button",
    withClose: "With a close button",
    withoutClose: "Without a close button",
    close: "I have seen enough",
    old: "The old headers",
  },
  zh: {
    title: "您喜歡哪款頁首？",
    text: "本應用程式將推出全新頁首，歡迎逐一試用。",
    known: "登入身份：",
    unknown: "您尚未登入。",
    looks: "外觀",
    normal: "藍色",
    drawBehind: "覆蓋頁面",
    hidden: "不顯示",
    white: "白色",
    parts: "內容",
    caption: "您的選擇",
    withCaption: "顯示標題",
    withoutCaption: "隱藏標題",
    withBack: "顯示返回鍵",
    withoutBack: "隱藏返回鍵",
    withClose: "顯示關閉鍵",
    withoutClose: "隱藏關閉鍵",
    close: "試用完畢",
    old: "舊版頁首",
  },
};

/**
 * Remembers the last look, because a button for a part sends no look of its own. After "White",
 * the button "With a back button" posts the mode "white" with `showBackBtn: true`. Options aren't
 * remembered: each message has only those of the button that was pressed.
 */
const barScript = `
  ${appBridge}
  let mode = "normal";
  for (const button of document.querySelectorAll("[data-bar]")) {
    button.addEventListener("click", () => {
      const bar = JSON.parse(button.dataset.bar);
      mode = bar.mode ?? mode;
      post("SET_TOP_BAR", { mode, options: bar.options });
    });
  }
  document.querySelector("#close").addEventListener("click", () => post("NAV_CLOSE"));
`;

export function barPage(language: Language, customer: Customer | undefined) {
  const t = barTexts[language];
  // `html` escapes the quotes in the JSON, and the browser restores them when the script reads
  // `dataset.bar`. The button for the white look carries {"mode":"white"}.
  const button = (label: string, bar: object) =>
    html`<button type="button" class="plain" data-bar="${JSON.stringify(bar)}">${label}</button>`;
  // These values are sent to the app and are also the keys of the labels in `barTexts`. `as const`
  // lets TypeScript check that each one has a label.
  const modes = ["normal", "drawBehind", "hidden", "white"] as const;
  // Each entry changes a single option and names no mode, so the script keeps the current look. An
  // empty title stands for no title.
  const options: [string, object][] = [
    [t.withCaption, { title: t.caption }],
    [t.withoutCaption, { title: "" }],
    [t.withBack, { showBackBtn: true }],
    [t.withoutBack, { showBackBtn: false }],
    [t.withClose, { showCloseBtn: true }],
    [t.withoutClose, { showCloseBtn: false }],
  ];
  // The script looks up `#close` without checking that it exists, so the button must stay on the
  // page. The login ID stands in for a missing English name.
  const content = html`
    ${topBarSpace}
    <h1>${t.title}</h1>
    <p>${t.text}</p>
    <p class="note">${customer ? `${t.known} ${customer.profile.englishName ?? customer.loginId}` : t.unknown}</p>
    <h2>${t.looks}</h2>
    ${modes.map((mode) => button(t[mode], { mode }))}
    <h2>${t.parts}</h2>
    ${options.map(([label, changes]) => button(label, { options: changes }))}
    <button type="button" id="close">${t.close}</button>
    <p class="links"><a href="/pages/gone">${t.old}</a></p>`;
  return insurerPage(language, t.title, content, barScript);
}

// ---- a campaign and its form ----

const challengeTexts = {
  en: {
    title: "21 days of stairs",
    text: "Leave the lift to others for three weeks. Whoever climbs 30 floors a day gets a voucher of HK$100.",
    takePart: "Take part",
    done: "You take part",
    doneText: "We count from tomorrow on. Good luck!",
    floor: "On which floor do you live or work?",
    send: "Send",
    failed: "This didn't reach us. Please try again.",
  },
  zh: {
    title: "21日行樓梯挑戰",
    text: "一連三星期以樓梯代替升降機，每日行足30層，即可獲贈HK$100禮券。",
    takePart: "立即參加",
    done: "您已參加",
    doneText: "由明天起計算，祝您成功！",
    floor: "您的居所或辦公室在幾樓？",
    send: "提交",
    failed: "未能提交，請再試一次。",
  },
};

/**
 * Opens the form in another web view, and switches to the confirmation only when the app reports
 * the enrolment. `URLSearchParams` encodes the form's address, so that its own "?" and "=" don't
 * mix with the outer query. The listener reads `target.dataset`, so the button should contain only
 * text: a click on a nested element would make that element the target.
 */
const challengeScript = `
  ${appBridge}
  const start = document.querySelector("#start");
  start.querySelector("button").addEventListener("click", ({ target }) => {
    const query = new URLSearchParams({ url: location.origin + target.dataset.form, label: document.querySelector("h1").textContent });
    goTo("vimo-webview?" + query);
  });
  onMessage(({ type }) => {
    if (type !== "CAMPAIGN_ENROLLED") return;
    start.hidden = true;
    document.querySelector("#done").hidden = false;
  });
`;

/**
 * `takesPart` only decides what is visible at first. A customer who enrols later sees the change
 * without a reload.
 */
export function challengePage(language: Language, jovId: string, takesPart: boolean) {
  const t = challengeTexts[language];
  // The form's page gets the customer's ID in its address. As the form is posted to that same
  // address, the ID reaches the server without a hidden field.
  const form = `/web/${language}/challenge/form?${new URLSearchParams({ customer: jovId })}`;
  // Both blocks are always rendered, with exactly one of them hidden, because the script only
  // flips their `hidden` attributes.
  const content = html`
    ${hero("stairs")}
    <h1>${t.title}</h1>
    <p>${t.text}</p>
    <div id="start" ${takesPart ? "hidden" : ""}><button type="button" data-form="${form}">${t.takePart}</button></div>
    <div id="done" class="card said" role="status" ${takesPart ? "" : "hidden"}>
      <h2 style="margin-top: 0">${t.done}</h2><p>${t.doneText}</p>
    </div>`;
  return insurerPage(language, t.title, content, challengeScript);
}

/**
 * Returns a script that posts the form to the page's own address. `afterwards` is the code that runs after a success.
 */
const sending = (afterwards: string) => `
  ${sendOnceScript}
  const form = document.querySelector("form");
  let options = {};
  form.addEventListener("submit", async (event) => {
    event.preventDefault();
    const body = JSON.stringify({ ...options.body, ...Object.fromEntries(new FormData(form)) });
    const headers = { ...options.headers, "content-type": "application/json" };
    const reply = await sendOnce(form, { headers, body });
    if (reply?.ok) { ${afterwards} }
  });
`;

/**
 * Needs no customer, because the page's address already identifies one. Nothing sets `options` on
 * this page, so the body has just the form's field. Form values are strings: floor 12 is sent as
 * {"floor":"12"}.
 */
export function challengeForm(language: Language) {
  const t = challengeTexts[language];
  const content = html`
    <h1>${t.title}</h1>
    <form>
      <label for="floor">${t.floor}</label>
      <input id="floor" name="floor" type="number" min="1" max="118" required>
      <p class="error" role="alert" hidden>${t.failed}</p>
      <button>${t.send}</button>
    </form>`;
  // The order matters: the enrolment is reported before the page asks to be closed, since code
  // after that request may no longer get to run. The report comes only after a successful reply,
  // so a failed attempt leaves the form open.
  const afterwards = `goTo("vimo-cms/campaign-enrolled"); post("NAV_CLOSE");`;
  // `appBridge` has to be part of the script because `afterwards` calls `goTo` and `post`.
  return insurerPage(language, t.title, content, appBridge + sending(afterwards));
}

// ---- a call from the insurer ----

const callTexts = {
  en: {
    title: "We call you back",
    about: "About",
    anything: "Whatever you would like to know",
    travel: "Travel insurance, with 15% off",
    phone: "Your phone number",
    send: "Call me back",
    failed: "This didn't reach us. Please try again.",
    done: "Thank you. We call within one working day.",
  },
  zh: {
    title: "我們會致電您",
    about: "查詢事項",
    anything: "任何問題",
    travel: "旅遊保險八五折優惠",
    phone: "您的電話號碼",
    send: "請聯絡我",
    failed: "未能提交，請再試一次。",
    done: "多謝查詢，我們會於一個工作天內致電。",
  },
};

/** Asks the app for the request's headers and body, which depend on the offer that opened this page. */
const callScript = `
  ${pageTitleScript}
  ${sending(`form.hidden = true; document.querySelector("#done").hidden = false;`)}
  onMessage(({ payload }) => {
    if (payload?.action !== "@VIMO_JS/GET_OVERRIDE_FETCH_OPTIONS") return;
    options = payload.body ?? {};
    const topic = document.querySelector("#topic");
    topic.textContent = topic.dataset[options.body?.topic] ?? topic.textContent;
  });
  post("GET_OVERRIDE_FETCH_OPTIONS", { method: "POST", url: location.href });
`;

/**
 * Works with or without a customer, and with or without an answer from the app. If the app sends
 * the topic "travel", it is posted together with the phone number, as in
 * {"topic":"travel","phone":"..."}. A form field wins over an option of the same name.
 */
export function callBackPage(language: Language, customer: Customer | undefined) {
  const t = callTexts[language];
  // The script uses the topic as a key of this element's data attributes, so "travel" shows the
  // text in `data-travel`. A new topic needs an attribute of its own, or the general text stays.
  // The phone field is empty for unknown visitors, and `required` makes them fill it in.
  const content = html`
    ${hero("consultant")}
    <h1>${t.title}</h1>
    <div class="card"><p>${t.about}<br><b id="topic" data-travel="${t.travel}">${t.anything}</b></p></div>
    <form>
      <label for="phone">${t.phone}</label>
      <input id="phone" name="phone" type="tel" autocomplete="tel" value="${customer?.profile.mobileNo[0]}" required>
      <p class="error" role="alert" hidden>${t.failed}</p>
      <button>${t.send}</button>
    </form>
    <p id="done" role="status" hidden>${t.done}</p>`;
  // `callScript` starts listening before it asks the app for the options. Keep that order, or a
  // quick answer could be missed.
  return insurerPage(language, t.title, content, callScript);
}
