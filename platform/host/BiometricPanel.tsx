// For browsers: replaces the phone's sensor. The tester chooses the result.
import { StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import type { BiometricTexts } from "../device/biometrics";
import type { BiometricOutcome } from "../device/biometrics.web";
import { initialInsets } from "../device/os";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";
import { systemText } from "./systemText";

interface BiometricPanelProps {
  isFace: boolean;
  /**
   * May be empty. The panel then uses `texts.title`, both as the heading and as the dialog's name
   * for screen readers.
   */
  reason: string;
  texts: BiometricTexts;
  /**
   * Gets "cancel" from the cancel button, from the back button and from a touch outside the panel,
   * so the caller can't tell these apart.
   */
  onAnswer(outcome: BiometricOutcome): void;
}

/**
 * FACE and FEATURES are joined into one path without a separator. This works because FEATURES
 * starts with an absolute move (`M`), so it doesn't depend on where FACE ends.
 */
const FACE = "M4 10V7a3 3 0 0 1 3-3h3M22 4h3a3 3 0 0 1 3 3v3M28 22v3a3 3 0 0 1-3 3h-3M10 28H7a3 3 0 0 1-3-3v-3";
const FEATURES = "M11 12v2M21 12v2M16 12v5h-1.5M11.5 21a6.5 6.5 0 0 0 9 0";
const FINGER =
  "M9 5.9a14 14 0 0 1 14 0M5.9 15.3a10.5 10.5 0 0 1 20.2 0M10.2 25c-1-2.5-1.2-4.5-1.2-7a7 7 0 0 1 14 0c0 2 .2 3.5.8 5M14 27.5c-1.3-3-1.5-6-1.5-9.5a3.5 3.5 0 0 1 7 0c0 3 .5 6 1.8 8.5M16 18c0 4 .6 7.5 2 10.5";

/**
 * Draws lines without a fill in a box of 32 units, scaled to 56 pixels: a stroke of 1.8 units
 * becomes about 3.2 pixels wide. Screen readers skip the drawing.
 */
function Sensor({ isFace }: { isFace: boolean }) {
  return (
    <svg width={56} height={56} viewBox="0 0 32 32" aria-hidden="true">
      <path
        d={isFace ? FACE + FEATURES : FINGER}
        fill="none"
        stroke={colours.accent}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </svg>
  );
}

/**
 * Keeps no state and doesn't close itself: it reports the outcome through `onAnswer`, and the
 * caller has to remove it.
 */
export function BiometricPanel({ isFace, reason, texts, onAnswer }: BiometricPanelProps) {
  return (
    <Overlay label={reason || texts.title} position="bottom" onDismiss={() => onAnswer("cancel")}>
      <View style={[styles.panel, { paddingBottom: initialInsets().bottom + 12 }]}>
        <Sensor isFace={isFace} />
        <ScaledText role="heading" maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.title]}>
          {reason || texts.title}
        </ScaledText>
        {isFace ? null : (
          <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.sensor]}>
            {texts.sensor}
          </ScaledText>
        )}
        <DialogButton
          isStrong
          text={systemText("Recognised")}
          style={[styles.button, styles.main]}
          textStyle={styles.mainText}
          onPress={() => onAnswer("recognised")}
        />
        <View style={styles.line}>
          <DialogButton isStrong text={systemText("Fail")} style={styles.button} onPress={() => onAnswer("fail")} />
          <DialogButton isStrong text={texts.cancel} style={styles.button} onPress={() => onAnswer("cancel")} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * `main` comes after `button` in the style list, so its `flex: 0` replaces `flex: 1`, which would
 * act on the height in the panel's column. In `line`, `flex: 1` shares out the width: a panel of
 * 480 has 432 left inside its padding, so both buttons get (432 - 8) / 2 = 212.
 */
const styles = StyleSheet.create({
  panel: {
    width: "100%",
    maxWidth: 480,
    alignItems: "center",
    gap: 8,
    paddingTop: 28,
    paddingHorizontal: 24,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: "#ffffff",
  },
  title: { marginTop: 8, fontSize: 21, lineHeight: 28, textAlign: "center" },
  sensor: { fontSize: 16, lineHeight: 22, color: colours.softText },
  line: { flexDirection: "row", alignSelf: "stretch", gap: 8 },
  button: { flex: 1, alignItems: "center", paddingHorizontal: 16, borderRadius: 24 },
  main: { flex: 0, alignSelf: "stretch", marginTop: 16, backgroundColor: colours.accent },
  mainText: { color: "#ffffff" },
});
