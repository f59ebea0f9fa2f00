import type { ArticleItem } from "@/vimo-mobile-stylesheet/ArticleCardBanner";
import type { JovBlogArticle } from "./types";

const withoutMarkup = (text = "") => text.replace(/<[^>]+>/g, "");

/** The articles as cards show them. */
export const transformJovBlog = (
  articles: readonly JovBlogArticle[],
  onPress?: ArticleItem["onPress"],
): ArticleItem[] =>
  articles.map(
    ({ uid = "", articleTitle, categoryLabel, image, shortDescription, readTime = "", publishDate = "" }) => ({
      uid,
      title: withoutMarkup(articleTitle),
      category: categoryLabel ?? "",
      src: { uri: image?.banner?.src ?? "" },
      description: withoutMarkup(shortDescription),
      readTime,
      publishDate,
      onPress,
    }),
  );
