// The page on which customers add a policy that the app doesn't show yet.
import { html } from "hono/html";
import type { Policy } from "../data/policy";
import { appBridge } from "./appBridge";
import { sendOnceScript } from "./pageForm";
import { insurerPage, type Language } from "./pageLayout";

const texts = {
  en: {
    title: "Add a policy",
    text: "We'll look for it and add it to your app.",
    number: "Policy number",
    hint: "It stands on the first page of your policy.",
    birth: "Date of birth of the insured person",
    search: "Find my policy",
    unknown: "We can't find this policy. Please check the number and the date of birth.",
    failed: "This didn't reach us. Please try again.",
    found: (name: string) => `We've added your ${name}.`,
    next: "You find it in the app, with all that it covers.",
    show: "Show my app",
  },
  zh: {
    title: "新增保單",
    text: "我們會搜尋您的保單並加入應用程式。",
    number: "保單號碼",
    hint: "號碼載於保單首頁。",
    birth: "受保人出生日期",
    search: "搜尋保單",
    unknown: "未能找到此保單，請檢查保單號碼及出生日期。",
    failed: "未能提交，請再試一次。",
    found: (name: string) => `已加入您的${name}。`,
    next: "您可於應用程式查閱保單及保障範圍。",
    show: "返回應用程式",
  },
};

/** Replaces the form when the policy is found. */
export function foundPolicy(language: Language, { policyName }: Policy) {
  const t = texts[language];
  return html`<div class="card said" role="status">
      <h2>${t.found(policyName[language])}</h2>
      <p>${t.next}</p>
    </div>
    <button type="button" id="show">${t.show}</button>`;
}

/**
 * Sends the form, and shows the policy that was found. The app loads the new policy when this page opens "about:blank".
 * The page's button does that, and so must the back button: the script adds a history entry, and opens "about:blank"
 * when the customer goes back.
 */
const script = `
  ${appBridge}
  ${sendOnceScript}
  const form = document.querySelector("form");
  const error = document.querySelector(".error");
  const leave = () => location.replace("about:blank");
  form.addEventListener("submit", async (event) => {
    event.preventDefault();
    const reply = await sendOnce(form, { body: new FormData(form) });
    if (!reply?.ok) {
      error.textContent = reply?.status === 404 ? error.dataset.unknown : error.dataset.failed;
      return;
    }
    document.querySelector("main").innerHTML = reply.text;
    document.querySelector("#show").addEventListener("click", leave);
    // The new entry needs another address, or the app would ignore it.
    history.pushState(null, "", location.href + "&found=1");
    addEventListener("popstate", leave);
    // The app's top bar has to react to the new history entry first.
    setTimeout(post, 500, "HIDE_CLOSE_BUTTON");
  });
`;

export function findPolicyPage(language: Language) {
  const t = texts[language];
  const content = html`
    <h1>${t.title}</h1>
    <main>
      <p>${t.text}</p>
      <form>
        <label for="number">${t.number}</label>
        <input id="number" name="policyNumber" autocomplete="off" required aria-describedby="hint">
        <p class="note" id="hint">${t.hint}</p>
        <label for="birth">${t.birth}</label>
        <input id="birth" name="dateOfBirth" type="date" required>
        <p class="error" role="alert" data-unknown="${t.unknown}" data-failed="${t.failed}" hidden></p>
        <button type="submit">${t.search}</button>
      </form>
    </main>`;
  return insurerPage(language, t.title, content, script);
}
