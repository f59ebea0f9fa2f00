// One of the terms: a checkbox, and a text in which some words can be links.
import { View } from "react-native";
import { t } from "@/framework/texts";
import { deepLinkFormat } from "@/net/deepLinkFormat";
import { resolveMultiLangStringByLang } from "@/net/multiLanguage";
import { openUrl } from "@/platform/links/links";
import { Checkbox } from "@/src/components/Checkbox";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "../texts";
import type { Term } from "../types";

interface Props {
  term: Term;
  language: string;
  isTicked: boolean;
  onToggle(): void;
}

export function LinkedTermRow({ term, language, isTicked, onToggle }: Props) {
  const pieces = (term.labels ?? []).map(({ label, deepLink }, index) => ({
    key: index,
    text: resolveMultiLangStringByLang(label, language),
    link: deepLinkFormat(deepLink, language),
  }));
  const label = pieces.map(({ text }) => text).join("");
  const kind = t(term.optional ? "UI_TNC_OPTIONAL" : "UI_TNC_REQUIRED", { locale: language });
  return (
    <View style={styles.row}>
      <View style={styles.box}>
        <Checkbox label={`${label} ${kind}`} isChecked={isTicked} onChange={onToggle} />
      </View>
      <View style={styles.text}>
        <JovText style={styles.label}>
          {pieces.map(({ key, text, link }) => (
            <JovText
              key={key}
              accessibilityRole={link ? "link" : undefined}
              onPress={link ? () => openUrl(link) : onToggle}
              style={link ? styles.link : styles.plain}
            >
              {text}
            </JovText>
          ))}
        </JovText>
        <JovText aria-hidden style={styles.kind}>
          {kind}
        </JovText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Cancels out the checkbox's own margin.
  row: { flexDirection: "row", alignItems: "flex-start", marginLeft: -8 },
  box: { paddingTop: 3 },
  text: { flex: 1, gap: 4 },
  label: { lineHeight: 24 },
  plain: { color: "$textColor" },
  link: { color: "$vimoAppColor", textDecorationLine: "underline" },
  kind: { color: "#666666", fontSize: "$fontSizeCaption1", lineHeight: 18 },
});
