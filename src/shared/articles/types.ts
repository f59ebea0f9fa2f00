// The health news' settings from the server and their part of the state.
import type { FeatureConfig } from "@/framework/state";
import type { LinkTemplate } from "@/net/deepLinkFormat";
import type { MultiLanguageText } from "@/net/multiLanguage";

/** An article as the content service lists it. Texts may hold markup. */
export interface JovBlogArticle {
  uid?: string;
  articleTitle?: string;
  /** A key, for which the settings may have a text. */
  categoryLabel?: string;
  image?: { banner?: { src?: string } };
  shortDescription?: string;
  /** In minutes. */
  readTime?: string | number;
  publishDate?: string;
}

/** Of a section that the feature puts onto the home screen. */
interface HomeComponentConfig {
  priority?: number;
  /** It stands on the swept ground. */
  curveBg?: boolean;
}

export interface JovBlogConfig extends FeatureConfig {
  /** Where the list is. May hold `${language}`. */
  listingApiUrl?: string;
  listingCacheExpiresInSeconds?: number;
  /** The categories' texts by key. */
  categoryLabels?: Readonly<Record<string, MultiLanguageText>>;
  /** An article's page. Takes `${uid}` and `${title}`. */
  detailsDeepLink?: string | LinkTemplate;
  /** The page of all articles. Takes `${title}`. */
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
