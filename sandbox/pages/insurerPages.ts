// General pages of the insurer's web site: support, terms, privacy and the customer's account.
import { html } from "hono/html";
import { appBridge, pageTitleScript } from "./appBridge";
import { hotline, insurerPage, type Language } from "./pageLayout";

const supportTexts = {
  en: {
    title: "Help with your login",
    password: "I have forgotten my password",
    passwordHelp: "Call us with your identity card at hand. We send a new password to your registered phone.",
    locked: "My account is locked",
    lockedHelp: "After five wrong passwords we lock it for 30 minutes. Then you can try again.",
    hours: "We are here every day from 8 a.m. to 10 p.m.",
  },
  zh: {
    title: "登入協助",
    password: "忘記密碼",
    passwordHelp: "請準備身份證並致電客戶服務熱線，我們會將新密碼發送至您已登記的手提電話。",
    locked: "賬戶已被鎖定",
    lockedHelp: "連續五次輸入錯誤密碼後，賬戶會被鎖定30分鐘，其後可再次登入。",
    hours: "服務時間為每日上午8時至晚上10時。",
  },
};

export function supportPage(language: Language) {
  const t = supportTexts[language];
  const content = html`
    <h1>${t.title}</h1>
    <h2>${t.password}</h2><p>${t.passwordHelp}</p>
    <h2>${t.locked}</h2><p>${t.lockedHelp}</p>
    <p>${t.hours}</p>${hotline(language)}`;
  return insurerPage(language, t.title, content, pageTitleScript);
}

const refusalTexts = {
  en: {
    title: "You can't log in at the moment",
    text: "Your account has been suspended. Our customer service can tell you more, and open it again.",
    hours: supportTexts.en.hours,
  },
  zh: {
    title: "暫時未能登入",
    text: "您的賬戶已被暫停。請聯絡客戶服務部了解詳情及重新啟用賬戶。",
    hours: supportTexts.zh.hours,
  },
};

/** Says that the account is suspended, the only reason for a refusal in this sandbox. */
export function refusalPage(language: Language) {
  const { title, text, hours } = refusalTexts[language];
  return insurerPage(language, title, html`<h1>${title}</h1><p>${text}</p><p>${hours}</p>${hotline(language)}`);
}

const termsTexts = {
  en: {
    title: "Terms of use",
    parts: [
      ["Your account", "Keep your password and your PIN to yourself. Tell us at once when your phone is lost."],
      ["Your data", "We use it to serve your policies, and share it with doctors and hospitals only as you allow."],
      ["This app", "What it shows is a summary. Your policy documents say what is covered."],
    ],
  },
  zh: {
    title: "使用條款",
    parts: [
      ["您的賬戶", "請妥善保管密碼及編碼。如遺失手提電話，請立即通知我們。"],
      ["您的資料", "我們只會將您的資料用於處理保單，並僅在您同意下提供予醫生及醫院。"],
      ["本應用程式", "所示資料為摘要，保障內容以保單文件為準。"],
    ],
  },
};

const privacyTexts = {
  en: {
    title: "Privacy policy",
    parts: [
      ["What we keep", "Your contact details, your policies and claims, and how you use this app."],
      ["What for", "To serve your policies and settle your claims. We write about offers only if you want us to."],
      ["Who sees it", "Doctors, hospitals and partners whose services you ask for. We never sell your data."],
      ["Your rights", "Ask us at any time what we keep about you, and have it corrected."],
    ],
  },
  zh: {
    title: "私隱政策",
    parts: [
      ["我們保存的資料", "您的聯絡資料、保單及索償紀錄，以及您使用本應用程式的情況。"],
      ["資料用途", "處理您的保單及索償。我們僅在您同意下向您發送推廣資訊。"],
      ["誰可查閱", "為您提供服務的醫生、醫院及合作夥伴。我們絕不會出售您的資料。"],
      ["您的權利", "您可隨時查詢我們保存的個人資料，並要求更正。"],
    ],
  },
};

const partsOf = ({ title, parts }: { title: string; parts: string[][] }) =>
  html`<h1>${title}</h1>${parts.map(([head, text]) => html`<h2>${head}</h2><p>${text}</p>`)}`;

export function termsPage(language: Language) {
  const content = html`${partsOf(termsTexts[language])}<p><a href="privacy">${privacyTexts[language].title}</a></p>`;
  return insurerPage(language, termsTexts[language].title, content);
}

export const privacyPage = (language: Language) =>
  insurerPage(language, privacyTexts[language].title, partsOf(privacyTexts[language]));

const accountTexts = {
  en: {
    title: "My account",
    hello: "Hello",
    comma: ", ",
    text: "What would you like to do today?",
    policies: "Your policies",
    none: "You have no policies with us yet.",
    more: "and {count} more",
    found: "I have another policy",
    link: "Read the terms of use",
    signOut: "Log out",
  },
  zh: {
    title: "我的賬戶",
    hello: "您好",
    comma: "，",
    text: "今天想處理甚麼事情？",
    policies: "您的保單",
    none: "您尚未持有我們的保單。",
    more: "另有{count}份保單",
    found: "我有其他保單",
    link: "查看使用條款",
    signOut: "登出",
  },
};

/** Asks the app for the customer's name and policies. Shows only five policies, since some customers have hundreds. */
const accountScript = `
  ${appBridge}
  async function list(numbers) {
    const shown = numbers.slice(0, 5);
    const names = await (await fetch("policy-names?numbers=" + encodeURIComponent(shown))).json();
    const { more } = document.querySelector("#policies").dataset;
    const lines = shown.map((number, index) => names[index] + " (" + number + ")");
    if (numbers.length > shown.length) lines.push(more.replace("{count}", numbers.length - shown.length));
    document.querySelector("#policies").replaceChildren(...lines.flatMap((line) => [line, document.createElement("br")]));
  }
  onMessage(({ payload }) => {
    if (payload?.action !== "@VIMO_JS/GET_CUSTOMER_LOGIN") return;
    const { profile = [], policies = [] } = payload.body ?? {};
    const heading = document.querySelector("h1");
    if (profile[0]?.englishName) heading.textContent = heading.dataset.hello + profile[0].englishName;
    if (policies.length > 0) list(policies.map(({ policyNumber }) => policyNumber));
  });
  post("GET_CUSTOMER_LOGIN");

  for (const button of document.querySelectorAll("button[data-action]")) {
    const { action, url } = button.dataset;
    button.addEventListener("click", () => post(action, url && { url }));
  }
`;

export function accountPage(language: Language, origin: string) {
  const t = accountTexts[language];
  const page = `vimo-webview?url=${encodeURIComponent(`${origin}/web/${language}/terms`)}&isHideTopbarBackButton=true`;
  const guarded = `system/deeplink?mode=passcode&queue=service&target=${encodeURIComponent(page)}`;
  const content = html`
    <h1 data-hello="${t.hello}${t.comma}">${t.hello}</h1>
    <p>${t.text}</p>
    <div class="card"><h2 style="margin-top: 0">${t.policies}</h2><p id="policies" data-more="${t.more}">${t.none}</p></div>
    <button type="button" data-action="GO_TO" data-url="find-my-policy">${t.found}</button>
    <button type="button" class="plain" data-action="GO_TO" data-url="${guarded}">${t.link}</button>
    <button type="button" class="plain" data-action="SIGNOUT">${t.signOut}</button>`;
  return insurerPage(language, t.title, content, accountScript);
}
