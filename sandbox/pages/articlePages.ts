// The insurer's health news on its site.
import { html } from "hono/html";
import { type Article, articles } from "../data/articles";
import { insurerPage, type Language } from "./insurerPage";

const texts = {
  en: { all: "Health news", minutes: "minutes to read" },
  zh: { all: "健康資訊", minutes: "分鐘閱讀" },
};

const plain = (title: string) => title.replaceAll(/<[^>]+>/g, "");
const picture = ({ scene }: Article) => html`<img src="/content/pictures/${scene}-wide.jpg" alt="">`;

export function articlePage(language: Language, article: Article) {
  const title = plain(article.title[language]);
  const content = html`
    ${picture(article)}
    <p class="note">${article.category[language]} · ${article.minutes} ${texts[language].minutes}</p>
    <h1>${title}</h1>
    <p><strong>${article.summary[language]}</strong></p>
    <p>${article.text[language]}</p>`;
  return insurerPage(language, title, content);
}

export function articlesPage(language: Language) {
  const { all } = texts[language];
  const card = (article: Article) => html`
    <a class="card news" href="/web/${language}/health-news/${article.uid}">
      ${picture(article)}
      <h2>${plain(article.title[language])}</h2>
      <p>${article.summary[language]}</p>
    </a>`;
  return insurerPage(language, all, html`<h1>${all}</h1>${articles.map(card)}`);
}
