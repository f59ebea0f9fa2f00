// Partners' pages on which customers allow access to the steps of their watch, and the page that shows the result.
import { html } from "hono/html";
import type { Watch } from "../trackerAccounts";
import { insurerPage, type Language } from "./pageLayout";

/**
 * Builds the two pages of a watch's sign-in: first the question whether the app may see the steps,
 * then the result. The customer's answer travels in the address of the link that is tapped,
 * together with the caller's `state`, so these pages need no form and no script to send it.
 * Whoever serves the first page has to read that answer and choose the second page by it.
 */
const names: Record<Watch, string> = { garmin: "Garmin", fitbit: "Fitbit", googlefitcloud: "Google" };

const texts = {
  en: {
    title: (name: string) => `Sign in to ${name}`,
    wants: "Vimo by JOV would like to see",
    what: ["your steps and distances", "your heart rate while you exercise"],
    note: "You can take this back at any time in the app.",
    allow: "Allow",
    refuse: "Don't allow",
    connected: "Connected",
    connectedText: "Your steps count from now on. You can go back to Vimo.",
    notConnected: "Not connected",
    notConnectedText: "Nothing is shared. You can go back to Vimo.",
  },
  zh: {
    title: (name: string) => `登入 ${name}`,
    wants: "Vimo by JOV 希望查看",
    what: ["您的步數及距離", "您運動時的心率"],
    note: "您可隨時於應用程式內撤回授權。",
    allow: "允許",
    refuse: "不允許",
    connected: "已連接",
    connectedText: "您的步數現已開始計算。您可返回 Vimo。",
    notConnected: "未連接",
    notConnectedText: "沒有分享任何資料。您可返回 Vimo。",
  },
};

export function watchSignInPage(language: Language, watch: Watch, state: string) {
  const t = texts[language];
  const title = t.title(names[watch]);
  // The link has only a query, so the browser stays on the same path and replaces the old query.
  // `state` is encoded: "a&b" with "allow" becomes "?state=a%26b&answer=allow".
  const answer = (name: string) => `?${new URLSearchParams({ state, answer: name })}`;
  const content = html`
    <h1>${title}</h1>
    <div class="card">
      <p>${t.wants}</p>
      <ul>${t.what.map((item) => html`<li>${item}</li>`)}</ul>
    </div>
    <p class="note">${t.note}</p>
    <a class="button" href="${answer("allow")}">${t.allow}</a>
    <a class="button plain" href="${answer("refuse")}">${t.refuse}</a>`;
  return insurerPage(language, title, content);
}

/** `closes` is true if the page is in a browser tab that was opened only for the sign-in. */
export function connectionResultPage(language: Language, isConnected: boolean, closes: boolean) {
  const t = texts[language];
  const title = isConnected ? t.connected : t.notConnected;
  const content = html`<h1>${title}</h1><p>${isConnected ? t.connectedText : t.notConnectedText}</p>`;
  // The script runs when the page loads, so the customer hardly sees the text if the tab closes.
  // Otherwise the text tells them to go back themselves.
  return insurerPage(language, title, content, closes ? "window.close();" : "");
}
