// The pages of the hosted sign-in.
import { html } from "hono/html";
import { hotline, insurerPage, type Language } from "./pageLayout";

export const SIGN_IN_POST = "/sign-in/login/B2C/post";

const texts = {
  en: {
    signIn: "Log in",
    welcome: "Welcome back. Please enter your login details.",
    loginId: "User name",
    password: "Password",
    remember: "Remember my user name",
    wrong: "The user name or the password isn't correct. Please try again.",
    help: "Need help with your login?",
    register: "Register",
    registration: "Create your account",
    steps: "Have these ready:",
    policy: "your policy or certificate number",
    identity: "your Hong Kong or Macau identity card",
    phone: "the mobile number that we have on record",
    call: "Registration is open to customers with a policy in force. Our customer service sets up the account with you.",
    toSignIn: "I have an account",
  },
  zh: {
    signIn: "登入",
    welcome: "歡迎回來，請輸入您的登入資料。",
    loginId: "用戶名稱",
    password: "密碼",
    remember: "記住我的用戶名稱",
    wrong: "用戶名稱或密碼不正確，請重新輸入。",
    help: "登入時需要協助？",
    register: "註冊",
    registration: "建立您的賬戶",
    steps: "請準備以下資料：",
    policy: "您的保單或保險證號碼",
    identity: "您的香港或澳門身份證",
    phone: "您已向我們登記的手提電話號碼",
    call: "持有有效保單的客戶均可註冊，客戶服務主任會協助您建立賬戶。",
    toSignIn: "我已有賬戶",
  },
};

/** Fills in the user name that the app has stored, and tells the app whether to store the one that is sent now. */
const rememberScript = `
  const form = document.querySelector("form");
  const post = (action, payload) =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@VIMO_JS/" + action, payload }));

  document.addEventListener("reactNativeMessage", ({ detail }) => {
    const { payload } = typeof detail === "string" ? JSON.parse(detail) : detail;
    if (payload?.action !== "@VIMO_JS/GET_CACHE_VALUE" || !payload.body || form.loginId.value) return;
    form.loginId.value = payload.body;
    form.remember.checked = true;
  });
  post("GET_CACHE_VALUE", { id: "REMEMBER_ME_PERSIST_LOGIN_ID" });

  form.addEventListener("submit", () => {
    const id = "REMEMBER_ME_IS_CHECKED";
    post("SET_CACHE_VALUE", { id, value: form.remember.checked ? "y" : "n", persist: true });
  });
`;

/** `refused` is the user name that was just sent with a wrong password. */
export function signInPage(language: Language, refused?: string) {
  const t = texts[language];
  const content = html`
    <p class="brand">JOV</p>
    <h1>${t.signIn}</h1>
    <p>${t.welcome}</p>
    ${refused !== undefined && html`<p class="error" role="alert">${t.wrong}</p>`}
    <form method="post" action="${SIGN_IN_POST}">
      <input type="hidden" name="lang" value="${language}">
      <label for="loginId">${t.loginId}</label>
      <input id="loginId" name="loginId" autocomplete="username" autocapitalize="none" spellcheck="false" value="${refused ?? ""}" required>
      <label for="password">${t.password}</label>
      <input id="password" name="password" type="password" autocomplete="current-password" required>
      <label class="choice"><input name="remember" type="checkbox">${t.remember}</label>
      <button type="submit">${t.signIn}</button>
    </form>
    <p class="links">
      <a href="/sign-in/registration?lang=${language}">${t.register}</a>
      <a href="/web/${language}/iam-fe/vimo/customer-support">${t.help}</a>
    </p>`;
  return insurerPage(language, t.signIn, content, rememberScript);
}

export function registrationPage(language: Language) {
  const t = texts[language];
  const content = html`
    <p class="brand">JOV</p>
    <h1>${t.registration}</h1>
    <p>${t.call}</p>
    <div class="card">
      <p>${t.steps}</p>
      <ul><li>${t.policy}</li><li>${t.identity}</li><li>${t.phone}</li></ul>
    </div>
    ${hotline(language)}
    <a class="button plain" href="/sign-in?lang=${language}">${t.toSignIn}</a>`;
  return insurerPage(language, t.registration, content);
}

/** Customers never see this page: the app reads the code from its address and doesn't load it. */
export const signedInPage = () => insurerPage("en", "Logged in", html`<h1>You are logged in</h1>`);
