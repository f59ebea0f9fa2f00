// The chat with Vimo. Its tools for testers send the requests that a chat page can make to the app.
import { html, raw } from "hono/html";
import { clinics, isInMacau } from "../data/clinics";
import type { Customer } from "../data/customers";
import { appBridge } from "./appBridge";
import { insurerPage, type Language } from "./pageLayout";

/**
 * Both parts are already in the language of the page.
 */
type Hours = readonly [clinic: string, until: string];

/**
 * Most of these texts also reach the script, as JSON. Each key in `topics` is both the label of a
 * button and the question under which the script finds the answer, so the two can't differ. The
 * question about Sunday stands apart because its answer depends on the customer.
 */
const texts = {
  en: {
    title: "Ask Vimo",
    hello: "Hello, I'm Vimo. What would you like to know?",
    topics: {
      "What does my plan cover?": "Open My Policy and press the plan. Its page and its papers say what is covered.",
      "How do I claim?": "Take a photo of the receipt within 90 days of the treatment and send it with the app.",
    },
    sunday: "Which clinics are open on Sunday?",
    // The wording with "Both" fits exactly two clinics. The sentence adds no full stop after the
    // last hours: it relies on their text to end with one, as "p.m." does.
    open: (near: Hours[]) =>
      `${near.map(([clinic, until]) => `${clinic} ${until}`).join(" and ")} Both are in our network.`,
    unknown: "That's one for our people. They are here every day from 8 a.m. to 10 p.m.",
    question: "Your question",
    send: "Send",
    people: "Talk to our people",
    more: "More",
    guide: "Claims guide (PDF)",
    nurse: "The nurse hotline",
    other: "Another chat",
    tools: "Around this chat",
    cameFrom: "You came from: ",
    start: "nowhere",
    setTitle: "Change the title",
    newTitle: "Vimo is listening",
    resetTitle: "Reset the title",
    showBack: "Show a back button",
    hideBack: "Hide the back button",
    takeOver: "Ask before I leave",
    giveBack: "Let me leave",
    loading: "Show that Vimo is busy",
    stay: "Our chat isn't over yet. Leave once more if you want to go.",
    rate: "How was this chat? Tell us at any time.",
  },
  zh: {
    title: "與Vimo對話",
    hello: "您好，我是 Vimo。請問有甚麼可以幫您？",
    topics: {
      "我的計劃包括甚麼保障？": "請於「我的保單」選擇計劃，即可查閱保障範圍及保單文件。",
      "如何提出索償？": "請於診症後90日內拍下收據，並透過應用程式提交。",
    },
    sunday: "哪些診所星期日應診？",
    // Here the verb stands between clinic and hours, and commas join the clinics. This is why each
    // language has its own function instead of a list of words.
    open: (near: Hours[]) => `${near.map(([clinic, until]) => `${clinic}應診${until}`).join("，")}，兩者均為網絡診所。`,
    unknown: "這個問題可由我們的客戶服務主任解答，服務時間為每日上午8時至晚上10時。",
    question: "您的問題",
    send: "傳送",
    people: "聯絡客戶服務主任",
    more: "更多資訊",
    guide: "索償指南（PDF）",
    nurse: "護士熱線",
    other: "另一個對話",
    tools: "對話設定",
    cameFrom: "您來自：",
    start: "沒有上一頁",
    setTitle: "更改標題",
    newTitle: "Vimo 正在聆聽",
    resetTitle: "重設標題",
    showBack: "顯示返回按鈕",
    hideBack: "隱藏返回按鈕",
    takeOver: "離開前先詢問我",
    giveBack: "讓我直接離開",
    loading: "顯示 Vimo 處理中",
    stay: "對話尚未結束。如要離開，請再按一次。",
    rate: "您滿意這次對話嗎？歡迎隨時告訴我們。",
  },
};

const style = `
  body { padding: 16px 16px 32px }
  #chat { display: flex; flex-direction: column; align-items: flex-start; gap: 12px; margin: 0 0 16px; padding: 0; list-style: none }
  #chat li { max-width: 85%; padding: 12px 16px; border-radius: 4px 16px 16px; background: #ededfe }
  #chat .mine { align-self: flex-end; border-radius: 16px 4px 16px 16px; color: #fff; background: #494df4 }
  .chips { display: flex; flex-wrap: wrap; gap: 8px; margin: 0 0 16px }
  .chips button { width: auto; min-height: 44px; margin: 0; padding: 8px 16px; font-size: 15px; color: #494df4; background: #fff }
  form { display: flex; gap: 8px }
  form input { flex: 1; min-width: 0 }
  form button { flex: none; width: auto; margin: 0; padding: 11px 20px }
  summary { padding: 10px 0 }
  .more a { display: block; padding: 10px 0 }
  iframe { width: 100%; height: 56px; margin-top: 8px; border: 0 }
`;

/**
 * Actions go out in three forms: `post` from the bridge adds a message id, `say` uses another
 * prefix without an id, and the loading widget has a format of its own. After `takeOver(true)`, an
 * attempt to leave arrives as a message; the script answers with `stay` and gives control back at
 * once, so it doesn't ask twice. `showOrigin` turns "aG9tZQ" into "home", and reads the bytes as
 * UTF-8 so that Chinese paths work; an empty value shows `start`. Extra arguments of `setTimeout`
 * go to the function: `show` gets false after two seconds, which ends the loading state.
 */
const script = `
  ${appBridge}
  const texts = JSON.parse(document.querySelector("#texts").textContent);
  const say = (action, payload) =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@CUST/" + action, payload }));
  const takeOver = (isOn) => say("WEB_VIEW_MIDDLE_FRAME_HANDLING_BACK_AND_CLOSE_" + (isOn ? "APPLY" : "REVERT"));

  function add(text, isMine) {
    const line = Object.assign(document.createElement("li"), { textContent: text, className: isMine ? "mine" : "" });
    document.querySelector("#chat").append(line);
    line.scrollIntoView({ block: "nearest" });
  }
  function ask(question) {
    if (!question) return;
    add(question, true);
    add(Object.hasOwn(texts.topics, question) ? texts.topics[question] : texts.unknown);
  }

  /** Shows the screen that the chat was opened from. The app sends its path as URL-safe Base64. */
  function showOrigin(encoded) {
    const bytes = Uint8Array.from(atob(encoded.replaceAll("-", "+").replaceAll("_", "/")), (letter) => letter.charCodeAt(0));
    document.querySelector("#origin").textContent = new TextDecoder().decode(bytes) || texts.start;
  }
  showOrigin(new URLSearchParams(location.search).get("page_id") ?? "");

  onMessage(({ action, payload }) => {
    if (action === "@VIMO_JS/CHATBOT_PAGEID_UPDATE") showOrigin(payload.pageId);
    if (action === "@VIMO_JS/CHATBOT_INJECT_MESSAGE") ask(payload.text || payload.value);
    if (action === "@CUST/BACK_WEBVIEW" || action === "@CUST/CLOSE_WEBVIEW") {
      add(texts.stay);
      takeOver(false);
    }
  });

  const tools = {
    setTitle: () => post("SET_NAV_TITLE", { title: texts.newTitle }),
    resetTitle: () => post("SET_NAV_TITLE", { title: "" }),
    showBack: () => say("SHOW_BACK_BUTTON"),
    hideBack: () => say("HIDE_BACK_BUTTON"),
    takeOver: () => takeOver(true),
    giveBack: () => takeOver(false),
    loading() {
      const show = (isOn) =>
        window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "vimo-loading-widget-update", detail: { show: isOn } }));
      show(true);
      setTimeout(show, 2000, false);
    },
    people: () => goTo("talk-to-us"),
  };
  for (const button of document.querySelectorAll("button[data-tool]"))
    button.addEventListener("click", tools[button.dataset.tool]);
  for (const button of document.querySelectorAll("button[data-topic]"))
    button.addEventListener("click", () => ask(button.textContent));
  const form = document.querySelector("form");
  form.addEventListener("submit", (event) => {
    event.preventDefault();
    ask(form.elements.question.value.trim());
    form.reset();
  });

  addEventListener("load", () => setTimeout(say, 1000, "BOT_CONNECTION_READY", true));
`;

/**
 * Each name must exist in three places: here, as a label in both languages, and as a function in
 * the script's `tools`. TypeScript checks the labels, but not the script, which is a string.
 * "people" is missing here because its button is there for everybody, outside the hidden part.
 */
const toolNames = ["setTitle", "resetTitle", "showBack", "hideBack", "takeOver", "giveBack", "loading"] as const;

/** Lists the clinics that are open on Sunday, on the customer's side of the border between Hong Kong and Macau. */
function openOnSunday(language: Language, customer: Customer | undefined): string {
  // Compares two booleans: a clinic stays if both it and the customer are in Macau, or if neither
  // is.
  const near = clinics.filter(({ area }) => (area === "macau") === isInMacau(customer));
  // flatMap removes one level of arrays, hence the double brackets: an open clinic adds one pair,
  // and one without Sunday hours adds nothing.
  return texts[language].open(near.flatMap(({ name, sunday }) => (sunday ? [[name[language], sunday[language]]] : [])));
}

/** `hasTools` adds the buttons for testers. */
export function chatPage(language: Language, customer: Customer | undefined, hasTools: boolean) {
  const t = texts[language];
  // The question about Sunday joins the others as the last one, so its button and its answer need
  // no code of their own in the script.
  const topics = { ...t.topics, [t.sunday]: openOnSunday(language, customer) };
  const data = JSON.stringify({ ...t, topics }).replaceAll("<", "\\u003c");
  // Without tools, the details are hidden but not left out: the script writes to `#origin` on
  // every load and would fail if it were absent. The topic buttons carry no value, as the script
  // takes their text as the question. The JSON in `#texts` is the first thing that the script
  // reads, so it must be in the document before the script runs.
  const content = html`
    <style>${raw(style)}</style>
    <ul id="chat" role="log" aria-label="${t.title}"><li>${t.hello}</li></ul>
    <div class="chips">
      ${Object.keys(topics).map((topic) => html`<button type="button" data-topic>${topic}</button>`)}
    </div>
    <form>
      <input name="question" aria-label="${t.question}" placeholder="${t.question}" autocomplete="off">
      <button>${t.send}</button>
    </form>
    <button type="button" class="plain" data-tool="people">${t.people}</button>
    <iframe src="/chat/${language}/rating?source=chatbotFrame" title="${t.rate}"></iframe>
    <h2>${t.more}</h2>
    <div class="more">
      <a href="/api/public/documents/${language}/claim-guide.pdf">${t.guide}</a>
      <a href="/web/${language}/services/nursehotline?srcvimobot=1">${t.nurse}</a>
    </div>
    <details ${hasTools ? "" : "hidden"}>
      <summary>${t.tools}</summary>
      <a href="/chat/${language}?topic=claims&amp;tools">${t.other}</a>
      <p>${t.cameFrom}<b id="origin"></b></p>
      <div class="chips">
        ${toolNames.map((name) => html`<button type="button" data-tool="${name}">${t[name]}</button>`)}
      </div>
    </details>
    <script type="application/json" id="texts">${raw(data)}</script>`;
  return insurerPage(language, t.title, content, script);
}

/** Shown in a frame inside the chat. */
export function ratingPage(language: Language) {
  // The same sentence is the link, the title of this page and, in chatPage, the title of the
  // frame.
  const { rate } = texts[language];
  const feedback = `/web/${language}/customerprofile/feedback?srcvimobot=1`;
  // The frame is only 56 pixels high, so the style takes away the page's padding, and `_parent`
  // opens the feedback form in place of the whole chat instead of inside the frame.
  const content = html`
    <style>body { padding: 0 } a { display: block; padding: 16px 0 }</style>
    <a href="${feedback}" target="_parent">${rate}</a>`;
  return insurerPage(language, rate, content);
}
