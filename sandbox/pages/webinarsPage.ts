// The list of webinars that customers can join.
import { html } from "hono/html";
import { canEnrol, talkDay, webinarsFor } from "../data/webinars";
import { hero, insurerPage, type Language } from "./pageLayout";

/**
 * Builds a card for each webinar that the data offer to this customer, with the title, speaker and
 * time. The data also decide whether it has a link to join or a note.
 */
const texts = {
  en: {
    title: "Webinars",
    // Weekday and hour are fixed here, so `talkDay` must return a Thursday.
    time: (day: string) => `Thursday ${day}, 7 p.m.`,
    join: "Join",
    soon: "Enrolment opens tomorrow",
    over: "Enrolment has ended",
  },
  zh: {
    title: "網上講座",
    time: (day: string) => `${day}（星期四）晚上七時`,
    join: "立即報名",
    soon: "明日開始報名",
    over: "報名已截止",
  },
};

export function webinarsPage(language: Language, jovId: string | undefined) {
  const t = texts[language];
  const cards = webinarsFor(jovId).map((webinar) => {
    const confirmation = `/${language}/duvir/eb/vimo/webinar/confirmation`;
    return html`<div class="card">
      <h2 style="margin-top: 0">${webinar.title[language]}</h2>
      <p>${webinar.speaker[language]}<br>${t.time(talkDay(webinar)[language])}</p>
      ${
        canEnrol(webinar)
          ? html`<a class="button" href="${confirmation}">${t.join}</a>`
          : html`<p class="note">${webinar.opens > 0 ? t.soon : t.over}</p>`
      }
    </div>`;
  });
  return insurerPage(language, t.title, html`${hero("webinar")}<h1>${t.title}</h1>${cards}`);
}
