/*
 * Shows one underlined line of text that can be pressed, and leaves what follows to the caller,
 * including any confirmation. While `disabled` is true, it stays visible but takes no presses.
 */
import { t } from "@/framework/texts";
import { JovText } from "@/vimo-mobile-stylesheet/app/JovText";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";

/** The link for customers who have forgotten their PIN. */
export function ForgotPinLink({ disabled, onPress }: { disabled?: boolean; onPress(): void }) {
  // Translated once per render, so the visible label and the text for analytics are the same.
  const text = t("UI_LOCAL_VIMO_AUTH_PASSCODE_FOGOTTEN_MESSAGE");
  return (
    <JovTouchableOpacity gaEnabled gaText={text} disabled={disabled} style={styles.link} onPress={onPress}>
      <JovText style={styles.text}>{text}</JovText>
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: "center", paddingHorizontal: 16 },
  text: { color: "$white", fontSize: 14, lineHeight: 20, textDecorationLine: "underline" },
});
