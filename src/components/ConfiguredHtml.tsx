// Renders HTML from the insurer's editors, in the app's font and as high as its content.
import type { TextStyle } from "react-native";
import { isOwnLink } from "@/platform/links/linkRules";
import { openUrl } from "@/platform/links/links";
import { type HtmlLink, HtmlView, type HtmlViewProps } from "@/platform/webView/HtmlView";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";

interface PageStyle extends Pick<TextStyle, "fontWeight"> {
  fontSize?: number;
  color?: string;
}

const page = (html: string, { fontSize, color, fontWeight }: Required<PageStyle>) => `<!doctype html>
<meta charset="utf-8">
<style>
* { font-family: "Source Sans Pro", Arial, sans-serif, "思源黑體" }
html, body {
  margin: 0;
  font-size: ${fontSize}px;
  font-weight: ${fontWeight};
  line-height: 1.5;
  color: ${color};
  overflow-wrap: break-word;
}
body > :first-child { margin-top: 0 }
body > :last-child { margin-bottom: 0 }
ul, ol { padding-left: 20px }
img { max-width: 100% }
a { color: #494df4; text-decoration: none }
.myprivileges-banner__bluetitle { color: #3b3fd8 }
.myprivileges-banner__redtitle { color: #ec4d33 }
</style>
${html}`;

/** A handler for `onLink`. Web pages load in place of the text. The app's own links can't, so they open in the app. */
export function followInPlace({ url }: HtmlLink): boolean {
  if (!isOwnLink(url)) return true;
  openUrl(url, "app");
  return false;
}

interface Props extends Pick<HtmlViewProps, "onLink" | "width"> {
  /** Already in the customer's language. If it's empty, nothing is rendered. */
  html: string;
  textStyle?: PageStyle;
}

export function ConfiguredHtml({ html, textStyle, ...rest }: Props) {
  if (!html) return null;
  const style = { fontSize: 14, color: "#5f5f5f", fontWeight: "normal" as const, ...textStyle };
  if (!/[<&]/.test(html)) {
    // Plain text needs no web view. Screen readers treat a web view as an area that the customer has to enter.
    return (
      <JovText style={[style, { lineHeight: 1.5 * style.fontSize }]}>{html.trim().replaceAll(/\s+/g, " ")}</JovText>
    );
  }
  return <HtmlView html={page(html, style)} {...rest} />;
}
