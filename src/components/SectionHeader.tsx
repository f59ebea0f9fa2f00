// The title row of a section on the home screen. The title may contain HTML, so it's rendered as a small web page.
import { type StyleProp, type TextStyle, View } from "react-native";
import { I18n } from "@/framework/texts";
import { fontScale } from "@/platform/device/os";
import { HtmlView } from "@/platform/webView/HtmlView";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { maxFontSizeMultiplier, StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface TitleStyle {
  color?: string;
  /** In CSS pixels. */
  fontSize?: number;
  fontWeight?: string | number;
  /** A CSS width, such as "250px". */
  bodyWidth?: string;
}

interface SectionHeaderProps {
  title: string;
  /** Later entries override earlier ones. */
  titleStyle?: readonly (TitleStyle & Record<string, unknown>)[];
  /** The link's label. Without it there is no link. */
  more?: string;
  moreStyle?: StyleProp<TextStyle>;
  onPressMore?: () => void;
}

const defaultTitleStyle = { color: "#333333", fontSize: 20, fontWeight: "300", bodyWidth: "200px" };

function page(title: string, style: Required<TitleStyle>): string {
  return `<!doctype html>
<html lang="${I18n.locale === "zh" ? "zh-Hant-HK" : "en"}">
<head>
<meta charset="utf-8">
<title>Header - ${title.slice(0, 25)}</title>
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
* { font-family: "Source Sans Pro", Arial, sans-serif, "思源黑體" }
html, body {
  margin: 0;
  width: ${style.bodyWidth};
  max-width: 100%;
  font-size: ${style.fontSize}px;
  font-weight: ${style.fontWeight};
  line-height: 1.2;
  color: ${style.color};
}
</style>
</head>
<body>${title}</body>
</html>`;
}

export function SectionHeader({ title, titleStyle = [], more, moreStyle, onPressMore }: SectionHeaderProps) {
  const zoom = Math.min(fontScale(), maxFontSizeMultiplier);
  const style: Required<TitleStyle> = Object.assign({}, defaultTitleStyle, ...titleStyle);
  return (
    <View style={styles.header}>
      <View style={[styles.title, { minHeight: 24 * zoom }]}>
        <HtmlView html={page(title, style)} textZoom={100 * zoom} />
      </View>
      {more ? (
        <JovTouchableOpacity gaEnabled gaText={more} onPress={onPressMore} style={styles.more}>
          <JovText style={[styles.link, moreStyle]}>{more}</JovText>
        </JovTouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", gap: 8, paddingHorizontal: 32 },
  title: { flex: 1 },
  more: { maxWidth: "50%", alignItems: "flex-end", justifyContent: "flex-end" },
  link: { color: "#6d6d6d", fontSize: 14, fontWeight: "300" },
});
