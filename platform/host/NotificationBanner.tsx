// For browsers: a push message, shown over everything else.
import { Pressable, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { app } from "../device/device";
import { initialInsets } from "../device/os";
import { colours, FONT_CAP, fonts } from "./dialogStyles";

interface NotificationBannerProps {
  title: string;
  text: string;
  /**
   * Called when the banner is pressed. Nothing else in the banner reports back: it has no close
   * button and no timer, so the caller decides when it disappears.
   */
  onPress(): void;
}

/**
 * Title and text are cut off on the screen after one and two lines, but the button's label
 * contains both in full. "Claim paid" and "See the details" are announced as "Claim paid. See the
 * details".
 */
export function NotificationBanner({ title, text, onPress }: NotificationBannerProps) {
  // The outer view covers the whole app, but "box-none" makes it ignore touches itself, so that
  // the app around the banner stays usable. The padding puts the banner 4 below the top inset: at
  // 51 for an inset of 47.
  return (
    <View
      style={[StyleSheet.absoluteFill, styles.place, { paddingTop: initialInsets().top + 4 }]}
      pointerEvents="box-none"
    >
      <Pressable role="button" aria-label={`${title}. ${text}`} onPress={onPress} style={styles.banner}>
        <View style={styles.icon}>
          <ScaledText allowFontScaling={false} style={[fonts.strong, styles.letter]}>
            V
          </ScaledText>
        </View>
        <View style={styles.texts}>
          <ScaledText maxFontSizeMultiplier={FONT_CAP} numberOfLines={1} style={[fonts.regular, styles.name]}>
            {app.name}
          </ScaledText>
          <ScaledText maxFontSizeMultiplier={FONT_CAP} numberOfLines={1} style={[fonts.strong, styles.title]}>
            {title}
          </ScaledText>
          <ScaledText maxFontSizeMultiplier={FONT_CAP} numberOfLines={2} style={[fonts.regular, styles.text]}>
            {text}
          </ScaledText>
        </View>
      </Pressable>
    </View>
  );
}

/**
 * `flex: 1` on `texts` gives the text the width beside the icon, so that long lines are cut off
 * instead of pushing out of the banner. At the full 440, that is 440 - 28 - 38 - 12 = 362.
 */
const styles = StyleSheet.create({
  place: { alignItems: "center", paddingHorizontal: 8 },
  banner: {
    width: "100%",
    maxWidth: 440,
    flexDirection: "row",
    gap: 12,
    padding: 14,
    borderRadius: 20,
    backgroundColor: "#f4f5fa",
    boxShadow: "0 8px 28px rgba(10, 12, 40, 0.28)",
  },
  icon: {
    width: 38,
    height: 38,
    borderRadius: 9,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colours.accent,
  },
  letter: { color: "#ffffff", fontSize: 22, lineHeight: 28 },
  texts: { flex: 1 },
  name: { fontSize: 13, lineHeight: 17, color: colours.softText },
  title: { fontSize: 15, lineHeight: 20 },
  text: { fontSize: 15, lineHeight: 20 },
});
