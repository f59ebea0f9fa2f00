/*
 * Draws a cross that passes a press on to its caller, which decides what closing means. The import
 * of the spoken texts registers the label that screen readers need, since the icon has no text.
 */
import { t } from "@/framework/texts";
import { getIcon } from "@/vimo-mobile-stylesheet/app/getIcon";
import { JovTouchableOpacity } from "@/vimo-mobile-stylesheet/app/jovTouchables";
import { StyleSheet } from "@/vimo-mobile-stylesheet/app/StyleSheet";
import "../passcode/spokenTexts";

export function CloseButton({ onPress }: { onPress(): void }) {
  // The 32-pixel icon sits in the middle of a 48 by 48 button, so near misses count, too.
  const { component: Icon, config } = getIcon({ name: "close", size: 32 });
  return (
    <JovTouchableOpacity
      accessibilityLabel={t("UI_SPOKEN_PASSCODE_CLOSE")}
      gaEnabled
      gaText="Close"
      style={styles.button}
      onPress={onPress}
    >
      <Icon {...config} />
    </JovTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
});
