// Shows a short text at the bottom of the screen. It disappears by itself.
import { StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { FONT_CAP, fonts } from "./dialogStyles";
import { showPanel } from "./panels";

const SHOWN_MS = 3000;

function Notice({ text }: { text: string }) {
  return (
    <View style={[StyleSheet.absoluteFill, styles.place]} pointerEvents="none">
      <View role="status" style={styles.notice}>
        <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.text]}>
          {text}
        </ScaledText>
      </View>
    </View>
  );
}

export function showNotice(text: string): void {
  const close = showPanel(<Notice text={text} />, { takesAllTouches: false });
  setTimeout(close, SHOWN_MS);
}

const styles = StyleSheet.create({
  place: { justifyContent: "flex-end", alignItems: "center", padding: 24 },
  notice: {
    maxWidth: 400,
    marginBottom: 72,
    paddingHorizontal: 18,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: "rgba(27, 28, 46, 0.94)",
  },
  text: { color: "#ffffff", fontSize: 15, lineHeight: 20 },
});
