import type { ArticleItem } from "@/vimo-mobile-stylesheet/ArticleCardBanner";
import type { JovBlogArticle } from "./types";

const withoutMarkup = (text: string | null | undefined) => (text ?? "").replace(/<[^>]+>/g, "");

/** The articles as cards show them. */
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
