// The health news: the list for the app, and the articles on the insurer's website.
import type { Hono } from "hono";
import type { Env } from "../browsers";
import { type Article, articles } from "../data/articles";
import { origin } from "../origin";
import { articleListPage, articlePage, printedArticle } from "../pages/articlePages";
import { type Language, languageOf } from "../pages/pageLayout";
import { sendPdf } from "../pdfDocuments";
import { requireToken } from "../tokens";

/**
 * Reduces an article to one language. A category is either a plain string, which serves both
 * languages, or a text for each language. The picture gets a full address: an illustration "walk"
 * becomes `address` followed by "/content/pictures/walk-wide.jpg".
 */
const entry = (article: Article, language: Language, address: string) => ({
  uid: article.uid,
  articleTitle: article.title[language],
  categoryLabel: typeof article.category === "string" ? article.category : article.category[language],
  shortDescription: article.summary[language],
  image: { banner: { src: `${address}/content/pictures/${article.illustration}-wide.jpg` } },
  readTime: article.minutes,
  publishDate: article.publishDate,
});

export function healthNewsRoutes(app: Hono<Env>): void {
  // The app's list takes its language from a header and needs a token. The web pages below take
  // theirs from the path and need none.
  app.get("/api/health-news", requireToken, (c) => {
    const language = languageOf(c.req.header("accept-language"));
    return c.json({
      retrieveDocumentListResponse: articles.map((article) => entry(article, language, origin(c))),
    });
  });

  const findArticle = (id: string) => articles.find(({ uid }) => uid === id);
  const pages = "/web/:language{en|zh}/health-news";
  app.get(pages, (c) => c.html(articleListPage(languageOf(c.req.param("language")))));
  // Has to stay before the `:uid` route, which matches these addresses too and would look for an
  // article whose uid ends in ".pdf".
  app.get(`${pages}/:file{.+\\.pdf}`, (c) => {
    // Removes just the ending, so "abc.pdf" finds the article "abc".
    const article = findArticle(c.req.param("file").replace(/\.pdf$/, ""));
    return article ? sendPdf(c, printedArticle(languageOf(c.req.param("language")), article)) : c.notFound();
  });
  app.get(`${pages}/:uid`, (c) => {
    const article = findArticle(c.req.param("uid"));
    return article ? c.html(articlePage(languageOf(c.req.param("language")), article)) : c.notFound();
  });
}
