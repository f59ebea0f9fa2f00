/*
 * Resolves a text to HTML in one language, draws it in the page's text colour, and passes pressed
 * links to followTextLink.
 */
import type { MultiLanguageText } from "@/net/multiLanguage";
import { ConfiguredHtml } from "@/src/components/ConfiguredHtml";
import { followTextLink, resolveHtml } from "@/src/shared/partners/htmlTexts";

interface Props {
  /**
   * Optional, so callers hand over a section's text without checking it first.
   */
  html?: MultiLanguageText;
  language: string;
}

/** A text by the partner, which may contain links. */
export const HtmlBlock = ({ html, language }: Props) => (
  <ConfiguredHtml html={resolveHtml(html, language)} textStyle={{ color: "#333333" }} onLink={followTextLink} />
);
