// The pages of the tracker platform's web app that the app opens: one page for most targets, and pages with only text.
import { html, raw } from "hono/html";
import type { Texts } from "../data/configuration";
import { type CountedHour, DAILY_STEP_GOAL } from "../trackerAccounts";
import { appBridge, pageTitleScript } from "./appBridge";
import { insurerPage, type Language } from "./pageLayout";

/**
 * Builds the page with a customer's steps, and simple pages that consist of a title and
 * paragraphs. For the steps, the server writes the frame and hands the hourly counts to a script
 * as JSON, and the script adds them up by day and draws the bars in the browser. The text pages
 * come from a table by their id and need no script. Both kinds end in the same page layout.
 */
interface Steps {
  /**
   * The script adds up the hours of each source separately, and an hour belongs to the day on
   * which it starts. It draws today and the six days before, with a bar per source: with a goal of
   * 9,000, 4,500 steps fill 50%, and 12,000 stop at 100%. Sources are not added together. If there
   * are none, no days are drawn, and the server's note stands alone.
   */
  sources: { source: string; hours: CountedHour[] }[];
  /**
   * If empty, the page says "none" and leaves out the button to connect a watch again.
   */
  watches: string[];
  /**
   * In milliseconds. If it is missing, JSON leaves it out, and the script keeps the server's text
   * "none yet".
   */
  lastUpload?: number;
}

/**
 * The goal is written out in these texts, while the bars use `DAILY_STEP_GOAL`. Whoever changes
 * the constant must change the texts here and in the bonus terms, too. `steps` is also handed to
 * the script, which puts it after the counts.
 */
const texts = {
  en: {
    title: "My wellness",
    signedOut: "Please open this page from the app.",
    goal: "Your goal: 9,000 steps a day",
    none: "There are no steps yet. Connect your phone or your watch, and they show here.",
    steps: "steps",
    upload: "Last steps from your phone: ",
    never: "none yet",
    watches: "Connected watches: ",
    nothing: "none",
    connect: "Connect a tracker",
    revoke: "Connect my watch again",
  },
  zh: {
    title: "我的健康",
    signedOut: "請從應用程式開啟此頁面。",
    goal: "您的目標：每日9,000步",
    none: "暫時沒有步數紀錄。連接手機或手錶後，步數會顯示於此。",
    steps: "步",
    upload: "手機最近更新步數：",
    never: "尚未更新",
    watches: "已連接的手錶：",
    nothing: "沒有",
    connect: "連接追蹤裝置",
    revoke: "重新連接手錶",
  },
};

/** The pages' titles, by the target in the app's link. All other targets have the usual title, "My wellness". */
export const wellnessTitles: ReadonlyMap<string, Texts> = new Map([
  ["challenges", { en: "Challenges", zh: "健康挑戰" }],
  ["create-team", { en: "Create a team", zh: "建立團隊" }],
  ["join-team", { en: "Join a team", zh: "加入團隊" }],
  ["join-challenge", { en: "Join a challenge", zh: "參加挑戰" }],
  ["ranking", { en: "Ranking", zh: "排行榜" }],
  ["team-trackers", { en: "Trackers of your team", zh: "團隊的追蹤裝置" }],
]);

/**
 * The script creates the elements with these class names, so both must change together. A bar
 * spans both columns, below the source's name and its count. The script sets the width of the `i`
 * inside it, and adds `reached` from the goal upwards, which turns the bar green.
 */
const style = `
  .day { margin: 16px 0 }
  .day h2 { margin: 0 0 4px; font-size: 16px; color: #333 }
  .source { display: grid; grid-template-columns: 1fr auto; gap: 0 12px; margin: 4px 0 }
  .bar { grid-column: 1 / 3; height: 8px; border-radius: 4px; background: #ededfe; overflow: hidden }
  .bar i { display: block; height: 100%; border-radius: 4px; background: #494df4 }
  .bar.reached i { background: #1c8a4d }
`;

/** Groups the steps by day in the page, because the days depend on the phone's time zone. */
const script = ({ sources, lastUpload }: Steps, language: Language) => `
  for (const button of document.querySelectorAll("button[data-link]")) {
    button.addEventListener("click", () => goTo(button.dataset.link));
  }
  const { sources, lastUpload, locale, goal, steps } = ${JSON.stringify({
    sources,
    lastUpload,
    goal: DAILY_STEP_GOAL,
    steps: texts[language].steps,
    locale: language === "zh" ? "zh-HK" : "en-GB",
  }).replaceAll("<", "\\u003c")};
  const list = document.getElementById("days");
  const dayOf = (time) => new Date(time).toDateString();
  const totals = sources.map(({ source, hours }) => {
    const days = new Map();
    for (const { start, steps } of hours) days.set(dayOf(start), (days.get(dayOf(start)) ?? 0) + steps);
    return { source, days };
  });
  const element = (tag, className, ...content) => {
    const made = Object.assign(document.createElement(tag), { className });
    made.append(...content);
    return made;
  };
  for (let back = 0; back < 7; back += 1) {
    const date = new Date();
    date.setDate(date.getDate() - back);
    const day = element("section", "day", element("h2", "", date.toLocaleDateString(locale, { weekday: "long", day: "numeric", month: "long" })));
    day.dataset.back = back;
    for (const { source, days } of totals) {
      const count = days.get(date.toDateString()) ?? 0;
      const filled = element("i", "");
      filled.style.width = Math.min(100, (count / goal) * 100) + "%";
      day.append(element("div", "source", element("span", "", source), element("b", "", count.toLocaleString(locale) + " " + steps), element("div", count >= goal ? "bar reached" : "bar", filled)));
    }
    if (totals.length > 0) list.append(day);
  }
  if (lastUpload) document.getElementById("upload").textContent = new Date(lastUpload).toLocaleString(locale, { dateStyle: "medium", timeStyle: "short" });
`;

/**
 * The script finds its places by the ids "days" and "upload", so these must stay in the content.
 * It also calls `goTo` without defining it, which is why another script comes before it in either
 * case. In its JSON, "<" is written as an escape, so that a source's name containing a closing
 * script tag can't end the script early.
 */
export function wellnessPage(language: Language, target: string, steps: Steps | undefined) {
  const t = texts[language];
  const own = wellnessTitles.get(target);
  // An unknown target is no error: it gets the usual title and the same content.
  const title = own?.[language] ?? t.title;
  // Missing steps mean that the customer isn't known, unlike an empty list of sources, which gets
  // the whole page with a note. The page ends here because the script below needs the steps.
  if (!steps) return insurerPage(language, title, html`<h1>${title}</h1><p>${t.signedOut}</p>`);
  const content = html`
    <style>${raw(style)}</style>
    <h1>${title}</h1>
    <p>${t.goal}</p>
    <div id="days">${steps.sources.length === 0 ? html`<p class="card">${t.none}</p>` : ""}</div>
    <div class="card">
      <p>${t.upload}<span id="upload">${t.never}</span></p>
      <p>${t.watches}${steps.watches.join(", ") || t.nothing}</p>
    </div>
    <button data-link="aktivo-onboarding/tracker?showContinue=true">${t.connect}</button>
    ${steps.watches.length > 0 && html`<button class="plain" data-link="aktivo-onboarding/revoke-tracker">${t.revoke}</button>`}`;
  // The app's links give all these targets the same title, so the page sets its own.
  return insurerPage(language, title, content, (own ? pageTitleScript : appBridge) + script(steps, language));
}

/**
 * The first text becomes the heading, and the others become paragraphs in their order. The type
 * demands a title, but allows a page without paragraphs.
 */
type Paragraphs = readonly [title: string, ...paragraphs: string[]];

/** Returns the terms of the step bonus. `en` and `zh` are the paragraph that differs between the plans. */
const bonusTerms = (en: string, zh: string): Record<Language, Paragraphs> => ({
  en: [
    "Terms of the step bonus",
    "Days with 9,000 steps count from the day on which you join. 200 of them in a policy year earn the bonus.",
    en,
    "You can leave at any time. Days that have counted by then are lost.",
  ],
  zh: [
    "步數獎賞條款",
    "由參加當日起，步數達9,000步的日子均計算在內。於保單年度內累積200日，即可獲得獎賞。",
    zh,
    "您可隨時退出，已累積的日數將會取消。",
  ],
});

/**
 * The keys are the ids that `wellnessTextPage` accepts. Each entry needs both languages, or it
 * doesn't compile. The three pages with bonus terms share their other paragraphs through
 * `bonusTerms`, so a change there changes all three.
 */
const pages: Record<string, Record<Language, Paragraphs>> = {
  rules: {
    en: [
      "How it works",
      "Your phone and your watch count your steps. Whenever you open the app, the new ones come here.",
      "When two devices have counted the same walk, the larger number counts for that day.",
      "A day begins and ends at midnight, wherever you are.",
    ],
    zh: [
      "運作方式",
      "您的手機及手錶會記錄步數。每次開啟應用程式，最新步數便會更新至此。",
      "如兩部裝置記錄了同一段步行，當日以較高的步數計算。",
      "無論您身在何處，每日均以午夜為界。",
    ],
  },
  terms: {
    en: [
      "Tracker terms",
      "JOV's partner keeps your steps, and shows them to you and to nobody else.",
      "You can disconnect every device at any time. What it has sent by then is deleted 30 days later.",
      "We tell you a month before these terms change.",
    ],
    zh: [
      "追蹤服務條款",
      "您的步數由 JOV 的合作夥伴保存，並只供您本人查閱。",
      "您可隨時中斷連接任何裝置，已傳送的資料將於30日後刪除。",
      "如條款有變，我們會於一個月前通知您。",
    ],
  },
  "trellan-terms": bonusTerms(
    "The bonus is 10% of that year's premium, and lowers the next one.",
    "獎賞為該年度保費的10%，並於下一年度的保費中扣減。",
  ),
  "corvel-terms": bonusTerms(
    "The bonus is 15% of that year's premium, and is paid to your account within a month.",
    "獎賞為該年度保費的15%，並於一個月內存入您的戶口。",
  ),
  "bonus-terms": bonusTerms(
    "The bonus is 10% or 15% of that year's premium, as your policy says.",
    "獎賞為該年度保費的10%或15%，以保單為準。",
  ),
  confidentiality: {
    en: [
      "Your data stay yours",
      "Your team sees how many steps you have walked, and nothing else.",
      "Neither JOV nor your employer learns when or where you walk.",
    ],
    zh: ["您的資料屬於您", "隊友只會看到您的步數，不會看到其他資料。", "JOV 及您的僱主均不會得知您步行的時間及地點。"],
  },
  "google-data": {
    en: [
      "Google API user data policy",
      "What an app learns from Google it may use only for what the customer sees in it.",
      "It may neither sell these data nor show advertisements by them.",
    ],
    zh: [
      "Google API 用戶資料政策",
      "應用程式從 Google 取得的資料，只可用於客戶可見的功能。",
      "不得出售該等資料，亦不得用於投放廣告。",
    ],
  },
};

/**
 * Returns undefined for an unknown id, so the caller must decide what to send then.
 */
export function wellnessTextPage(language: Language, id: string) {
  // Checks for an own key, since a plain object also inherits names such as "constructor". Without
  // the check, that id would find a function instead of a page, and taking its paragraphs apart
  // would fail.
  const page = Object.hasOwn(pages, id) && pages[id];
  if (!page) return undefined;
  const [title, ...paragraphs] = page[language];
  return insurerPage(language, title, html`<h1>${title}</h1>${paragraphs.map((text) => html`<p>${text}</p>`)}`);
}
