// Shows one question with a scale from 1 to 5.
import { Pressable, StyleSheet, View } from "react-native";
import { hiddenFromReadersProps } from "../accessibility/DialogView";
import { ScaledText } from "../accessibility/ScaledText";
import { initialInsets } from "../device/os";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";

/**
 * `lowest` and `highest` also serve as React keys, so the two texts must differ.
 */
export interface SurveyQuestion {
  text: string;
  /** The meanings of 1 and 5. */
  lowest: string;
  highest: string;
  /**
   * The text of the button that ends the survey without a score.
   */
  close: string;
}

interface SurveyPanelProps {
  question: SurveyQuestion;
  /** Called with null if the customer doesn't want to answer. */
  onAnswer(score: number | null): void;
}

/**
 * The buttons and their labels for screen readers both come from this list: the third one is
 * announced as "3 / 5". A longer scale would also need a wider `ends` below.
 */
const SCORES = [1, 2, 3, 4, 5];

/**
 * A touch on a number is the answer: there is no confirming step, and no selected state is kept.
 * The close button, the back button and a touch outside give null. The caller removes the panel.
 */
export function SurveyPanel({ question, onAnswer }: SurveyPanelProps) {
  const { text, lowest, highest, close } = question;
  // The question is the dialog's label, so its visible copy is hidden from screen readers to avoid
  // reading it twice. The bottom inset is added to the padding: an inset of 34 gives 42.
  return (
    <Overlay label={text} position="bottom" onDismiss={() => onAnswer(null)}>
      <View style={[styles.panel, { paddingBottom: initialInsets().bottom + 8 }]}>
        <ScaledText {...hiddenFromReadersProps} maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.text]}>
          {text}
        </ScaledText>
        <View style={styles.scores}>
          {SCORES.map((score) => (
            <Pressable
              key={score}
              role="button"
              aria-label={`${score} / ${SCORES.length}`}
              onPress={() => onAnswer(score)}
              style={({ pressed }) => [styles.score, pressed && styles.pressed]}
            >
              <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.number]}>
                {score}
              </ScaledText>
            </Pressable>
          ))}
        </View>
        <View style={styles.ends}>
          {[lowest, highest].map((end) => (
            <ScaledText key={end} maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.end]}>
              {end}
            </ScaledText>
          ))}
        </View>
        <DialogButton text={close} onPress={() => onAnswer(null)} />
      </View>
    </Overlay>
  );
}

/**
 * The width of `ends` matches the row of scores, so that the two meanings line up with 1 and 5:
 * five circles of 48 and four gaps of 10 make 280. Change these numbers together. A score is round
 * because its radius of 24 is half its size; the size and radius must change together, too.
 */
const styles = StyleSheet.create({
  panel: {
    width: "100%",
    maxWidth: 480,
    alignItems: "center",
    gap: 12,
    paddingTop: 28,
    paddingHorizontal: 24,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: "#ffffff",
  },
  text: { fontSize: 20, lineHeight: 27, textAlign: "center" },
  scores: { flexDirection: "row", gap: 10, marginTop: 8 },
  score: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1.5,
    borderColor: colours.accent,
  },
  pressed: { backgroundColor: colours.pressed },
  number: { fontSize: 18, lineHeight: 24, color: colours.accent },
  ends: { flexDirection: "row", justifyContent: "space-between", width: 280 },
  end: { fontSize: 14, lineHeight: 19, color: colours.softText },
});
