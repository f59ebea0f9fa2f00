// A white card in the middle of the screen. The gray area around it can be pressed.
import type { ReactNode } from "react";
import { View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { DialogView } from "@/platform/accessibility/DialogView";
import { PopUpBackdrop } from "@/src/components/PopUpBackdrop";
import { isTrue, type ModalTexts } from "@/src/shared/messages/modals/modalTexts";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

interface Props {
  texts: ModalTexts;
  title: string | undefined;
  onPressGrayArea(): void;
  children: ReactNode;
}

export function ModalCard({ texts, title, onPressGrayArea, children }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.screen, { paddingTop: top + 16, paddingBottom: bottom + 16 }]}>
      <PopUpBackdrop
        gaEnabled={isTrue(texts.gaEnabled)}
        gaText="Close"
        isHiddenFromReaders={!isTrue(texts.isGrayAreaClose)}
        onPress={onPressGrayArea}
      />
      <DialogView aria-label={title} style={styles.card}>
        {children}
      </DialogView>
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
