// The health news' settings from the server and their part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

/** An article as the content service lists it. Its texts may contain HTML. */
export interface JovBlogArticle {
  uid?: string;
  articleTitle?: string;
  /** A key of `JovBlogConfig.categoryLabels`, or the category's name. */
  categoryLabel?: string;
  image?: { banner?: { src?: string } };
  shortDescription?: string;
  /** In minutes. */
  readTime?: string | number;
  publishDate?: string;
}

/** Settings for the feature's section on the home screen. */
interface HomeComponentConfig {
  priority?: number;
  /** True for a background with a curve. */
  curveBg?: boolean;
}

export interface JovBlogConfig extends FeatureConfig {
  /** The address of the list. May contain `${language}`. */
  listingApiUrl?: string;
  listingCacheExpiresInSeconds?: number;
  /** The categories' texts by key. */
  categoryLabels?: Readonly<Record<string, MultiLanguageText>>;
  /** The link to an article's page, with `${uid}` and `${title}`. */
  detailsDeepLink?: string | LinkTemplate;
  /** The link to the page with all articles, with `${title}`. */
  listingDeepLink?: string | LinkTemplate;
  homeComponent?: HomeComponentConfig;
}

export interface FetchedJovBlog {
  error: object;
  data: readonly JovBlogArticle[];
  isLoading: boolean;
  lastFetchSuccessTime: string | null;
}

export interface JovBlogState {
  fetchJovBlog: FetchedJovBlog;
}

declare module "@/framework/state" {
  interface RootState {
    "vimo-jov-blog"?: { config?: JovBlogConfig; jovBlog?: JovBlogState };
  }
}
