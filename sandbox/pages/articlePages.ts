// The insurer's health news, on its content site.
import { html } from "hono/html";
import { type Article, articles, categoryLabels } from "../data/articles";
import type { PdfContent } from "../pdfDocuments";
import { pageTitleScript } from "./appBridge";
import { hero, insurerPage, type Language } from "./pageLayout";

const texts = {
  en: {
    all: "Health news",
    minutes: "minutes to read",
    more: "More health news",
    print: "To print (PDF)",
    nurse: "Ask a nurse: 2802 0000",
  },
  zh: {
    all: "健康資訊",
    minutes: "分鐘閱讀",
    more: "更多健康資訊",
    print: "列印版本（PDF）",
    nurse: "護士熱線：2802 0000",
  },
};

/**
 * Turns a title that may hold markup into plain text. Each tag goes without a space in its place,
 * so "a<br>b" becomes "ab". The page heading, the cards and the PDF all take their titles through
 * here, as html would escape the tags and show them as letters.
 */
const plain = (title: string) => title.replaceAll(/<[^>]+>/g, "");

export function articlePage(language: Language, article: Article) {
  const t = texts[language];
  const { uid, illustration, category, minutes, summary, text } = article;
  const title = plain(article.title[language]);
  // A category is either a key into the shared labels or brings its own label in both languages.
  // Either way, `label[language]` works below.
  const label = typeof category === "string" ? categoryLabels[category] : category;
  const site = `/web/${language}/health-news`;
  const content = html`
    ${hero(illustration)}
    <p class="note">${label[language]} · ${minutes} ${t.minutes}</p>
    <h1>${title}</h1>
    <p><strong>${summary[language]}</strong></p>
    <p>${text[language]}</p>
    <a class="button" href="tel:+85228020000">${t.nurse}</a>
    <a class="button plain" href="${site}/${uid}.pdf">${t.print}</a>
    <a class="button plain" href="${site}">${t.more}</a>`;
  return insurerPage(language, title, content);
}

export function articleListPage(language: Language) {
  const { all } = texts[language];
  // The link ends in the same `uid` that articlePage uses for its PDF link.
  const card = (article: Article) => html`
    <a class="card news" href="/web/${language}/health-news/${article.uid}">
      <img src="/content/pictures/${article.illustration}-wide.jpg" alt="">
      <h2>${plain(article.title[language])}</h2>
      <p>${article.summary[language]}</p>
    </a>`;
  return insurerPage(language, all, html`${hero("news")}<h1>${all}</h1>${articles.map(card)}`, pageTitleScript);
}

/**
 * Takes the title, the summary and the text in one language. PdfContent gets strings here, without
 * the HTML of articlePage.
 */
export const printedArticle = (language: Language, { title, summary, text }: Article): PdfContent => ({
  title: plain(title[language]),
  lines: [summary[language], text[language]],
});
