// A white card in the middle of the screen. The gray area around it can be pressed.
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { t } from "@/framework/texts";
import { isSet, type ModalTexts } from "@/src/shared/messages/modals/modalTexts";
import { JovTouchableWithoutFeedback } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "@/framework/spokenTexts";

interface Props {
  texts: ModalTexts;
  title: string | undefined;
  onPressGrayArea(): void;
  children: ReactNode;
}

export function ModalCard({ texts, title, onPressGrayArea, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  const closes = isSet(texts.isGrayAreaClose);
  return (
    <View style={[styles.screen, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      <JovTouchableWithoutFeedback
        gaEnabled={isSet(texts.gaEnabled)}
        gaText="Close"
        aria-hidden={!closes}
        accessible={closes}
        accessibilityLabel={t("UI_SPOKEN_CLOSE")}
        onPress={onPressGrayArea}
      >
        <View style={StyleSheet.absoluteFill} />
      </JovTouchableWithoutFeedback>
      <View role="dialog" aria-label={title} style={styles.card}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: "center", paddingHorizontal: 16 },
  card: {
    flexShrink: 1,
    overflow: "hidden",
    paddingHorizontal: 24,
    paddingVertical: 24,
    borderRadius: 16,
    backgroundColor: "$white",
  },
});
