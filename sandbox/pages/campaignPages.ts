// The campaigns' own web pages: the form to take part, and the confirmation.
import { html } from "hono/html";
import type { IllustrationName } from "../data/illustrations";
import { appBridge } from "./appBridge";
import { hero, insurerPage, type Language } from "./pageLayout";

/**
 * The first five texts belong to the form, `done` and `thanks` to the page after it.
 */
interface Texts {
  title: string;
  text: string;
  question: string;
  answers: readonly string[];
  send: string;
  done: string;
  thanks: string;
}

const common = { en: { ok: "Back to the app" }, zh: { ok: "返回應用程式" } };

/**
 * The keys are the ids by which both pages look up a campaign. `stories` below uses the same keys
 * for the pictures, so a new campaign needs an entry in each to have one.
 */
const campaigns: Readonly<Record<string, Readonly<Record<Language, Texts>>>> = {
  sportspaoffer: {
    en: {
      title: "Three months of accident cover",
      text: "Tell us what you do, and you're covered from today on.",
      question: "Which sport do you do most?",
      answers: ["Running", "Cycling", "Climbing", "Another one"],
      send: "Take part",
      done: "You're covered",
      thanks: "We have sent the certificate to your e-mail address.",
    },
    zh: {
      title: "三個月意外保障",
      text: "告訴我們您的運動習慣，保障今天生效。",
      question: "您最常做哪項運動？",
      answers: ["跑步", "單車", "攀石", "其他"],
      send: "立即登記",
      done: "保障已生效",
      thanks: "保障證明書已發送至您的電郵地址。",
    },
  },
  friendsreferral: {
    en: {
      title: "Bring your friends",
      text: "Your code never ends, and there's no limit to the friends you bring.",
      question: "How would you like your vouchers?",
      answers: ["Supermarket", "Cinema", "Books"],
      send: "Get my code",
      done: "Your code is ready",
      thanks: "You find it in the app, ready to be shared.",
    },
    zh: {
      title: "推薦好友",
      text: "推薦碼永久有效，推薦人數不限。",
      question: "您希望獲得哪種禮券？",
      answers: ["超級市場", "戲院", "書店"],
      send: "領取推薦碼",
      done: "您的推薦碼已準備好",
      thanks: "請於應用程式內查看並分享。",
    },
  },
  "health-plan": {
    en: {
      title: "Harbour Health Plan",
      text: "HK$1,024 for twelve months, in place of HK$1,280. It ends by itself.",
      question: "When shall it begin?",
      answers: ["Today", "On the first of next month"],
      send: "Buy for HK$1,024",
      done: "The plan is yours",
      thanks: "Open its page in the app to book your check-up.",
    },
    zh: {
      title: "海港健康計劃",
      text: "十二個月HK$1,024（原價HK$1,280），到期自動終止。",
      question: "計劃何時生效？",
      answers: ["今天", "下月一日"],
      send: "以HK$1,024購買",
      done: "您已購買計劃",
      thanks: "請於應用程式的計劃頁面預約身體檢查。",
    },
  },
};

/**
 * A campaign that is absent here still gets its page, only without a picture.
 */
const stories: Readonly<Record<string, IllustrationName>> = {
  sportspaoffer: "sport",
  friendsreferral: "friends",
  "health-plan": "checkUp",
};

/**
 * Looks only at the campaigns' own keys. An id such as "toString", which every plain object
 * inherits, counts as unknown like any other wrong id.
 */
const textsOf = (language: Language, id: string) =>
  Object.hasOwn(campaigns, id) ? campaigns[id]?.[language] : undefined;

/** Returns undefined if there is no such campaign. */
export function campaignPage(language: Language, id: string) {
  const t = textsOf(language, id);
  if (!t) return undefined;
  // The shared name makes the answers one group, of which one can be chosen, and `required` keeps
  // the browser from sending the form before that. The value is the translated text, so the same
  // choice arrives as "Running" or "跑步", depending on the language.
  const choices = t.answers.map(
    (answer) =>
      html`<label class="choice"><input type="radio" name="answer" value="${answer}" required>${answer}</label>`,
  );
  const illustration = stories[id];
  // The form has no `action`, so the browser posts it to the address of this page. When there is
  // no illustration, the first placeholder is undefined, for which html writes nothing.
  const content = html`
    ${illustration && hero(illustration)}
    <h1>${t.title}</h1>
    <p>${t.text}</p>
    <form method="post">
      <h2>${t.question}</h2>
      ${choices}
      <button type="submit">${t.send}</button>
    </form>`;
  return insurerPage(language, t.title, content);
}

/** Closes the page. The app may replace the button's `onclick`, so this is a listener. */
const closeScript = `${appBridge}
  document.querySelector("button").addEventListener("click", () => post("NAV_CLOSE"));
`;

/**
 * Returns undefined for the same ids as campaignPage, as both use textsOf. The page doesn't depend
 * on the chosen answer.
 */
export function campaignSuccessPage(language: Language, id: string) {
  const t = textsOf(language, id);
  if (!t) return undefined;
  // The closing script takes the first button in the document, so no other button may come before
  // this one. It stands outside a form and only acts through that script.
  const content = html`<h1>${t.done}</h1><p>${t.thanks}</p><button type="button">${common[language].ok}</button>`;
  return insurerPage(language, t.done, content, closeScript);
}
