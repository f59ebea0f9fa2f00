// For browsers: the system's share sheet.
import { ScrollView, StyleSheet, View } from "react-native";
import { ScaledText } from "../accessibility/ScaledText";
import { initialInsets } from "../device/os";
import { DialogButton } from "./DialogButton";
import { colours, FONT_CAP, fonts } from "./dialogStyles";
import { Overlay } from "./Overlay";
import { systemText } from "./systemText";

/**
 * "cancelled" comes from the cancel button, the back button and a touch outside; "failed" lets the
 * tester try out the app's error handling.
 */
export type ShareOutcome = "done" | "cancelled" | "failed";

interface SharePanelProps {
  /**
   * The values are unknown, so the panel turns them into strings before rendering: React can't
   * render plain objects.
   */
  shared: Readonly<Record<string, unknown>>;
  onAnswer(outcome: ShareOutcome): void;
}

/**
 * Nothing is really shared. The panel shows what the app passed on, and the tester picks the
 * outcome, after which the caller has to remove the panel.
 */
export function SharePanel({ shared, onAnswer }: SharePanelProps) {
  // The title and the message have their own places in the panel. What remains is listed below
  // them by name, so a new property shows up without a change here.
  const { title, message, ...others } = shared;
  // Drops empty values, including 0 and false. From `{ message: "Hi", subject: "", type: "text"
  // }`, one detail remains, shown as "type: text".
  const details = Object.entries(others).filter(([, value]) => value);
  // The heading falls back to "Share" for an empty title as well (`||`), whereas the message is
  // replaced just for null and undefined (`??`).
  return (
    <Overlay label={systemText("Share")} position="bottom" onDismiss={() => onAnswer("cancelled")}>
      <View style={[styles.panel, { paddingBottom: initialInsets().bottom + 12 }]}>
        <ScaledText role="heading" maxFontSizeMultiplier={FONT_CAP} style={[fonts.strong, styles.title]}>
          {String(title || systemText("Share"))}
        </ScaledText>
        <ScrollView style={styles.content} contentContainerStyle={styles.texts}>
          <ScaledText maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.message]}>
            {String(message ?? "")}
          </ScaledText>
          {details.map(([name, value]) => (
            <ScaledText key={name} maxFontSizeMultiplier={FONT_CAP} style={[fonts.regular, styles.detail]}>
              {`${name}: ${value}`}
            </ScaledText>
          ))}
        </ScrollView>
        <DialogButton
          isStrong
          text={systemText("Share")}
          style={[styles.button, styles.main]}
          textStyle={styles.mainText}
          onPress={() => onAnswer("done")}
        />
        <View style={styles.line}>
          <DialogButton text={systemText("Fail")} style={styles.button} onPress={() => onAnswer("failed")} />
          <DialogButton
            isStrong
            text={systemText("Cancel")}
            style={styles.button}
            onPress={() => onAnswer("cancelled")}
          />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * `flexShrink` on the panel and `flexGrow: 0` on `content` let a long message scroll while the
 * buttons stay on the screen. `main` resets the `flex: 1` of `button`, which is meant for the two
 * buttons side by side in `line`.
 */
const styles = StyleSheet.create({
  panel: {
    width: "100%",
    maxWidth: 480,
    flexShrink: 1,
    gap: 8,
    paddingTop: 24,
    paddingHorizontal: 24,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    backgroundColor: "#ffffff",
  },
  title: { fontSize: 21, lineHeight: 28 },
  content: { flexGrow: 0 },
  texts: { gap: 8 },
  message: { fontSize: 16, lineHeight: 22 },
  detail: { fontSize: 14, lineHeight: 19, color: colours.softText },
  line: { flexDirection: "row", gap: 8 },
  button: { flex: 1, alignItems: "center", paddingHorizontal: 16, borderRadius: 24 },
  main: { flex: 0, marginTop: 8, backgroundColor: colours.accent },
  mainText: { color: "#ffffff" },
});
