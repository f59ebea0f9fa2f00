// For browsers: the home screen of the phone, from which the closed app can be opened again.
import { Pressable, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { FONT_CAP, fonts } from "./dialogStyles";

/**
 * Covers its parent completely, but opens nothing itself: a press just calls `onOpen`, and the
 * caller replaces this screen.
 */
export function ClosedApp({ name, onOpen }: { name: string; onOpen(): void }) {
  // The label on the button stands for its whole content, so screen readers announce "Open" and
  // the name instead of the single letter. The letter ignores the font scale because its icon has
  // a fixed size. The name below has room to grow, up to FONT_CAP.
  return (
    <View style={[StyleSheet.absoluteFill, styles.screen]}>
      <Pressable role="button" aria-label={`Open ${name}`} onPress={onOpen} style={styles.app}>
        <View style={styles.icon}>
          <ScaledText allowFontScaling={false} style={[fonts.strong, styles.letter]}>
            V
          </ScaledText>
        </View>
        <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.name]}>
          {name}
        </ScaledText>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#20233a",
  },
  app: { alignItems: "center", gap: 10, padding: 16 },
  icon: {
    width: 72,
    height: 72,
    borderRadius: 18,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#00008f",
    borderWidth: 1,
    borderColor: "rgba(255, 255, 255, 0.25)",
  },
  letter: { color: "#ffffff", fontSize: 40, lineHeight: 48 },
  name: { color: "#ffffff", fontSize: 15 },
});
