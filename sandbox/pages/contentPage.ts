// What a banner, an offer or a quick link leads to when it has no page elsewhere.
import { html } from "hono/html";
import { insurerPage, type Language } from "./insurerPage";

/**
 * Turns one content item into a page with its picture, text and optional event details, followed
 * by an invitation to call.
 */
const texts = {
  en: { when: "When", language: "Language", more: "Would you like to know more?", call: "Call us: 2519 0000" },
  zh: { when: "日期及時間", language: "語言", more: "想了解更多？", call: "致電我們：2519 0000" },
};

export interface PageContent {
  title: string;
  content?: string;
  desc?: string;
  image?: { src: string };
  thumbnail?: { image?: { src: string } }[];
  display_date?: string;
  display_time?: string;
  campaign_language?: string;
}

/**
 * Returns the empty value itself when there is nothing to show, and `html` renders that as
 * nothing, so no label is left alone.
 */
const row = (label: string, value: string | undefined) => value && html`<p><b>${label}</b><br>${value}</p>`;

export function contentPage(language: Language, data: PageContent) {
  const t = texts[language];
  // An empty thumbnail list, or a first thumbnail without an image, falls back to `image`.
  const image = data.thumbnail?.[0]?.image ?? data.image;
  // With only a date, the result has no trailing space. With neither part it is "", which hides
  // the whole card, including the language.
  const when = [data.display_date, data.display_time].filter(Boolean).join(" ");
  const content = html`
    ${image && html`<img class="hero" src="${image.src}" alt="">`}
    <h1>${data.title}</h1>
    <p>${data.content ?? data.desc}</p>
    ${when && html`<div class="card">${row(t.when, when)}${row(t.language, data.campaign_language)}</div>`}
    <h2>${t.more}</h2>
    <a class="button" href="tel:+85225190000">${t.call}</a>`;
  return insurerPage(language, data.title, content);
}
