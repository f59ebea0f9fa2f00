// Simulates the system's question for a health permission. A `Modal`, so that it covers the whole app.
import { Modal, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";

/**
 * The texts arrive ready to show; the panel neither translates them nor supplies defaults.
 */
export interface Question {
  title: string;
  message: string;
  refuse: string;
  allow: string;
}

interface QuestionPanelProps extends Question {
  /**
   * Gets true from the `allow` button and false from the `refuse` button. There is no third
   * outcome for closing the question without an answer.
   */
  onAnswer(isAllowed: boolean): void;
}

/**
 * `Overlay` gets no `onDismiss` here, on purpose for a question that needs an answer: a touch
 * outside the card or the back button handled by `Overlay` leaves it open. The caller removes the
 * panel after `onAnswer`.
 */
export function QuestionPanel({ title, message, refuse, allow, onAnswer }: QuestionPanelProps) {
  return (
    <Modal transparent>
      <Overlay role="alertdialog" label={title}>
        <View style={styles.card}>
          <View style={styles.texts}>
            <ScaledText role="heading" maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.title]}>
              {title}
            </ScaledText>
            <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.message]}>
              {message}
            </ScaledText>
          </View>
          <DialogButton isStrong text={allow} style={styles.button} onPress={() => onAnswer(true)} />
          <DialogButton text={refuse} style={styles.button} onPress={() => onAnswer(false)} />
        </View>
      </Overlay>
    </Modal>
  );
}

/**
 * `overflow: "hidden"` clips the buttons to the card's round corners, which matters when the lower
 * one shows its pressed background. The line above a button is its own top border, so the texts
 * need none.
 */
const styles = StyleSheet.create({
  card: { width: 280, borderRadius: 20, overflow: "hidden", backgroundColor: "#fbfbfd" },
  texts: { padding: 20, gap: 6 },
  title: { fontSize: 18, lineHeight: 23, textAlign: "center" },
  message: { fontSize: 15, lineHeight: 20, textAlign: "center", color: colours.softText },
  button: {
    alignItems: "center",
    paddingHorizontal: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colours.line,
  },
});
