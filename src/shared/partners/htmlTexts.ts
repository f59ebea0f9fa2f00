// Helpers for configured HTML. The `follow…` functions handle a pressed link, and return true if its page may load in
// place of the text.
import { unescape as decodeEntities } from "es-toolkit/string/unescape";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { isOwnLink } from "@/platform/links/linkRules";
import { openUrl } from "@/platform/links/links";
import type { HtmlLink } from "@/platform/webView/HtmlView";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";

/** Returns the HTML in `language`. Replaces `${language}` in it, which addresses of pictures may contain. */
export const resolveHtml = (html: MultiLanguageText | undefined, language: string): string =>
  resolveMultiLangStringByLang(resolveMultiLangStringByLang(html, language), language);

/** Returns the text without markup, for screen readers. */
export const htmlToText = (html: string): string =>
  decodeEntities(html.replaceAll(/<[^>]*>|&nbsp;/g, " "))
    .replaceAll(/\s+/g, " ")
    .trim();

type LinkRule = (link: HtmlLink) => boolean;

/**
 * Opens app links, https pages, phone numbers and mail addresses, and returns false. Returns true for all other links,
 * such as http pages.
 */
function follow(url: string): boolean {
  if (!isOwnLink(url) && !/^(tel:|https:|mailto:)/.test(url)) return true;
  openUrl(url, "app");
  return false;
}

/**
 * Follows a link in a list of steps. Adds the "+" that is missing there from phone numbers with Hong Kong's country
 * code.
 */
export const followStepLink: LinkRule = ({ url }) =>
  follow(url.startsWith("tel:") ? url.replace("tel:852", "tel:+852").replaceAll(/\s|%20/g, "") : url);

/**
 * Follows a link in a description, and reports its `gaText` to analytics. Only app links keep their query: in others,
 * it just holds `gaText`.
 */
export const followTextLink: LinkRule = ({ url }) => {
  const [target = "", query = ""] = url.split("?");
  const gaText = new URLSearchParams(query).get("gaText");
  if (gaText) trackClickCtaButton(gaText);
  return follow(isOwnLink(url) ? url : target);
};

/** Follows a link in the small print of a form. Never lets a page load in place of the text. */
export const followOutside: LinkRule = ({ url }) => {
  openUrl(url, "app");
  return false;
};
