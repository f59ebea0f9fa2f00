// The layout of pages with terms. The terms to tick are between the introduction and the buttons.
import type { ReactNode } from "react";
import { ScrollView, View } from "react-native";
import { useSelector } from "react-redux";
import { getLanguage } from "@/framework/system/getLanguage";
import { t } from "@/framework/texts";
import { AvatarHeader } from "@/src/components/AvatarHeader";
import { type ConsentButton, ConsentButtons } from "@/src/components/ConsentButtons";
import type { MultiTncConfig } from "@/src/shared/stepBonus/types";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "../texts";

interface Props extends Pick<MultiTncConfig, "title" | "label" | "message"> {
  buttons: readonly ConsentButton[];
  onClose(): void;
  children: ReactNode;
}

export function TermsPage({ title, label, message, buttons, onClose, children }: Props) {
  const language = useSelector(getLanguage);
  return (
    <View style={styles.page}>
      <AvatarHeader title={title?.[language] ?? ""} height={180} closeLabel={t("UI_CLOSE")} onClose={onClose} />
      <ScrollView bounces={false} overScrollMode="never" style={styles.page} contentContainerStyle={styles.content}>
        {label?.[language] ? (
          <JovText role="heading" style={styles.label}>
            {label[language]}
          </JovText>
        ) : null}
        {message?.[language] ? <JovText style={styles.message}>{message[language]}</JovText> : null}
        {children}
      </ScrollView>
      <ConsentButtons buttons={buttons} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 16, padding: 20 },
  label: { color: "$textColor", fontSize: "$fontSizeH3", fontWeight: "600", lineHeight: 27, textAlign: "center" },
  message: { color: "$textColor", lineHeight: 23 },
});
