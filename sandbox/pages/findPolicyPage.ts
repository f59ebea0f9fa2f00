// Where customers add a policy that the app doesn't show yet.
import { html } from "hono/html";
import { policiesToFind } from "../data/policies";
import { insurerPage, type Language } from "./insurerPage";

const texts = {
  en: {
    title: "Add a policy",
    text: "We'll look for it and add it to your app.",
    number: "Policy number",
    example: "It stands on the first page of your policy, such as",
    search: "Find my policy",
    unknown: "We can't find this policy. Please check the number.",
    done: "I have added it by phone",
  },
  zh: {
    title: "新增保單",
    text: "我們會搜尋您的保單並加入應用程式。",
    number: "保單號碼",
    example: "號碼載於保單首頁，例如",
    search: "搜尋保單",
    unknown: "未能找到此保單，請檢查號碼是否正確。",
    done: "我已透過電話新增",
  },
};

/** An empty page tells the app that there is something new, and so does the message. */
const script = `
  const form = document.querySelector("form");
  const error = document.querySelector(".error");
  form.addEventListener("submit", async (event) => {
    event.preventDefault();
    error.hidden = true;
    const reply = await fetch(location.href, { method: "POST", body: new FormData(form) }).catch(() => undefined);
    if (reply?.ok) location.href = "about:blank";
    else error.hidden = false;
  });
  document.querySelector(".plain").addEventListener("click", () =>
    window.ReactNativeWebView?.postMessage(JSON.stringify({ action: "@VIMO_JS/POLICY_FOUND", messageId: 1 })));
`;

export function findPolicyPage(language: Language) {
  const t = texts[language];
  const numbers = policiesToFind.map(({ policyNumber }) => policyNumber);
  const examples = new Intl.ListFormat(`${language}-HK`, { type: "disjunction" }).format(numbers);
  const content = html`
    <h1>${t.title}</h1>
    <p>${t.text}</p>
    <form>
      <label for="number">${t.number}</label>
      <input id="number" name="policyNumber" autocomplete="off" required aria-describedby="example">
      <p class="note" id="example">${t.example} ${examples}</p>
      <p class="error" role="alert" hidden>${t.unknown}</p>
      <button type="submit">${t.search}</button>
    </form>
    <button type="button" class="plain">${t.done}</button>`;
  return insurerPage(language, t.title, content, script);
}
