// Configured HTML, and what a pressed link in it does. Each rule gives whether the page may load in the text's place.
import { unescape as decodeEntities } from "es-toolkit/string/unescape";
import { type MultiLanguageText, resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { isOwnLink } from "@/platform/links/linkRules";
import { openUrl } from "@/platform/links/links";
import type { HtmlLink } from "@/platform/webView/HtmlView";
import { trackClickCtaButton } from "@/src/shared/analytics/actions/analyticsEvents";

/** The text of a language may name that language once more, as in the address of a picture. */
export const resolveHtml = (html: MultiLanguageText | undefined, language: string): string =>
  resolveMultiLangStringByLang(resolveMultiLangStringByLang(html, language), language);

/** What a screen reader says of it in one piece. */
export const spokenHtml = (html: string): string =>
  decodeEntities(html.replaceAll(/<[^>]*>|&nbsp;/g, " "))
    .replaceAll(/\s+/g, " ")
    .trim();

type LinkRule = (link: HtmlLink) => boolean;

/** Phone numbers, mail and the web open outside, links of the app in it. Only old web addresses load in place. */
function follow(url: string): boolean {
  if (!isOwnLink(url) && !/^(tel:|https:|mailto:)/.test(url)) return true;
  openUrl(url, "app");
  return false;
}

/** In a list of steps. Hong Kong's numbers lack the "+" there. */
export const followStepLink: LinkRule = ({ url }) =>
  follow(url.startsWith("tel:") ? url.replace("tel:852", "tel:+852").replaceAll(/\s|%20/g, "") : url);

/** In descriptions. The query only says what analytics calls the press, save in links of the app. */
export const followTextLink: LinkRule = ({ url }) => {
  const [target = "", query = ""] = url.split("?");
  const gaText = new URLSearchParams(query).get("gaText");
  if (gaText) trackClickCtaButton(gaText);
  return follow(isOwnLink(url) ? url : target);
};

/** In the small print of a form, which must stay as it is. */
export const followOutside: LinkRule = ({ url }) => {
  openUrl(url, "app");
  return false;
};
