import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import type { ArticleItem } from "@/vimo-mobile-stylesheet/ArticleCardBanner";
import type { JovBlogArticle, JovBlogConfig } from "./types";

const withoutMarkup = (text: string | null | undefined) => (text ?? "").replace(/<[^>]+>/g, "");

/** Turns articles into cards. */
export const transformJovBlog = (
  articles: readonly JovBlogArticle[],
  onPress?: ArticleItem["onPress"],
): ArticleItem[] =>
  articles.map((article) => ({
    uid: article.uid ?? "",
    title: withoutMarkup(article.articleTitle),
    category: article.categoryLabel ?? "",
    src: { uri: article.image?.banner?.src ?? "" },
    description: withoutMarkup(article.shortDescription),
    readTime: article.readTime ?? "",
    publishDate: article.publishDate ?? "",
    onPress,
  }));

/** Replaces the cards' category keys by the texts from the settings. Unknown keys stay as they are. */
export const withCategoryLabels = (
  cards: readonly ArticleItem[],
  labels: NonNullable<JovBlogConfig["categoryLabels"]>,
  language: string,
): ArticleItem[] =>
  cards.map((card) => {
    const { category = "" } = card;
    const label = Object.hasOwn(labels, category) ? labels[category] : undefined;
    return { ...card, category: resolveMultiLangStringByLang(label, language) || category };
  });
